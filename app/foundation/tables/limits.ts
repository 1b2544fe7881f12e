import type { Account, Provider, Version } from '../records';
import type { ByProvider } from './networks';
import type { AltTextProvider } from './networkTraits';

type LimitingAccount = Pick<Account, 'provider' | 'characters'>;

const usualMastodonLimit = 500;

/** Each Mastodon server sets its own limit, and one text has to fit all that are selected. */
function mastodonLimit(accounts: readonly LimitingAccount[]): number {
  const limits = accounts.flatMap(({ provider, characters }) => (provider === 'mastodon' ? (characters ?? []) : []));
  return (limits.length > 0 && Math.min(...limits)) || usualMastodonLimit;
}

type CharLimits = ByProvider<number> &
  Record<Exclude<Provider, 'wordpress_basic' | 'wordpress_oauth'>, number> &
  Record<'twitterAltText' | 'twitterLongPost' | 'linkedinTitle' | 'workspaceName' | 'general', number>;

/** Text limits in characters. WordPress has none. */
export function charLimit(accounts: readonly LimitingAccount[] = [], version?: Pick<Version, 'type'>): CharLimits {
  const isCaption = version?.type === 'photo' || version?.type === 'video' || version?.type === 'gif';
  return {
    twitter: 280,
    twitterAltText: 1000,
    twitterLongPost: 25000,
    linkedin: 3000,
    linkedinTitle: 58,
    facebook: 10000,
    pinterest: 500,
    google: 1500,
    instagram: 2200,
    youtube: 5000,
    telegram: isCaption ? 1024 : 4096,
    default: 10000,
    tiktok: 2200,
    workspaceName: 60,
    general: 250,
    mastodon: mastodonLimit(accounts),
    threads: 500,
    bluesky: 300,
  };
}

export const altTextCharLimit: ByProvider<number> = {
  facebook: 10000,
  twitter: 1000,
  linkedin: 4086, // Not 4096.
  instagram: 1000,
  pinterest: 500,
  mastodon: 1500,
  threads: 1000,
  bluesky: 2000,
  telegram: 10000,
  default: 10000,
} satisfies Record<AltTextProvider, number>;

export const mediaLimitations: { numberOfMedia: ByProvider<number> & { linkedinPDF: number } } = {
  numberOfMedia: {
    default: Infinity,
    facebook: Infinity,
    twitter: 4,
    linkedin: 9,
    linkedinPDF: 100,
    pinterest: 5,
    google: 1,
    instagram: 10,
    youtube: 1,
    wordpress_basic: Infinity,
    wordpress_oauth: Infinity,
    tiktok: 35,
    telegram: 10,
    mastodon: 4,
    threads: 20,
    bluesky: 4,
  } satisfies Record<Provider | 'linkedinPDF', number>,
};

export const maximumAllowedLabels = { mediaLibrary: 20, post: 20, timeslot: 1 } as const;
