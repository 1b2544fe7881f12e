import { charLimit } from '@/foundation/tables/limits';
import { isWordPress, networks } from '@/foundation/tables/networks';
import { hasWeightedLength, weightedLength } from '@/foundation/text';

/** In the order of the picker. WordPress has no limit. */
export const countedNetworks = networks.filter(network => !isWordPress(network));

export type CountedNetwork = (typeof countedNetworks)[number];

/** The general limits, which depend on no account and no kind of post. */
export const counterLimits: Record<CountedNetwork, number> = charLimit();

export const countFor = (network: CountedNetwork, text: string) =>
  hasWeightedLength(network) ? weightedLength(network, text) : text.length;
