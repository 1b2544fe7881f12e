import { hasWeightedLength, weightedLength } from '@/foundation/text';

/** In the order of the picker. Unlike the composer's limits, these depend on no account and on no kind of post. */
export const counterLimits = {
  facebook: 10_000,
  twitter: 280,
  linkedin: 3000,
  pinterest: 500,
  google: 1500,
  instagram: 2200,
  youtube: 5000,
  tiktok: 2200,
  telegram: 4096,
  mastodon: 500,
  threads: 500,
  bluesky: 300,
};

export type CountedNetwork = keyof typeof counterLimits;

export const countedNetworks = Object.keys(counterLimits) as CountedNetwork[];

export const countFor = (network: CountedNetwork, text: string) =>
  hasWeightedLength(network) ? weightedLength(network, text) : text.length;
