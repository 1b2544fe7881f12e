import type { Network, Provider } from '../records';

/** "default" is no network: it names the version of a post that all networks share. */
export const socialProviders = {
  default: 'default',
  facebook: 'facebook',
  twitter: 'twitter',
  linkedin: 'linkedin',
  pinterest: 'pinterest',
  google: 'google',
  instagram: 'instagram',
  youtube: 'youtube',
  wordpress_basic: 'wordpress_basic',
  wordpress_oauth: 'wordpress_oauth',
  tiktok: 'tiktok',
  telegram: 'telegram',
  mastodon: 'mastodon',
  threads: 'threads',
  bluesky: 'bluesky',
} as const satisfies { [P in Provider]: P };

/** A table in which a network without an entry has no such limit, option or text. */
export type ByProvider<Value> = Readonly<Partial<Record<Provider, Value>>>;

type Providers = readonly Provider[];

/** The others turn an attached link into a photo post of its preview picture. */
export const providerSupportingLinks: Providers = [
  'default',
  'facebook',
  'linkedin',
  'telegram',
  'twitter',
  'mastodon',
  'threads',
  'bluesky',
];

/** These keep a link's preview as the user edited it. */
export const providersSupportingLinkEdit: Providers = ['default', 'facebook', 'linkedin', 'bluesky'];

/** These cut an attached link's address off the end of the text. */
export const providersThatShouldRemoveLinkFromText: Providers = ['twitter', 'mastodon', 'threads'];

export const providerSupportingGifs: Providers = [
  'default',
  'facebook',
  'linkedin',
  'twitter',
  'telegram',
  'mastodon',
  'threads',
];

export const providersSupportingPolls: Providers = ['mastodon', 'linkedin', 'twitter'];

export const providersSupportingAltText: Providers = [
  'default',
  'twitter',
  'linkedin',
  'pinterest',
  'facebook',
  'instagram',
  'telegram',
  'mastodon',
  'threads',
  'bluesky',
];

export const providersSupportingGIFAltText: Providers = ['default', 'twitter', 'mastodon'];

export const providersSupportingFollowUpCommentAltText: Providers = ['twitter', 'mastodon', 'threads', 'bluesky'];

export const supportFollowUpCommentsMedia: Providers = [
  'twitter',
  'linkedin',
  'facebook',
  'mastodon',
  'threads',
  'bluesky',
];

export const providersSupportingMentions: Providers = [
  'facebook',
  'twitter',
  'linkedin',
  'instagram',
  'mastodon',
  'threads',
  'bluesky',
];

/** These show a mention as "@" and its `id`. */
export const providersThatUsesAtInMentions: Providers = ['twitter', 'instagram', 'mastodon', 'threads'];

/** These show a mention as its `username`. Networks in neither list show its `name`. */
export const providersThatParseUsernameInMentions: Providers = ['bluesky'];

/** X is not listed, yet only its `premium` accounts get a signature. */
export const providersNotSupportingSignatures: Providers = ['bluesky'];

export const providersNotAllowingMultipleAccountsSelection: Providers = ['pinterest', 'tiktok', 'twitter', 'youtube'];

/** Networks that are spared the error about a status without text. */
export const blankPostsProviders: Providers = [
  'google',
  'pinterest',
  'instagram',
  'youtube',
  'wordpress_basic',
  'wordpress_oauth',
];

/** Whose place search is asked, and which networks can carry a place that it finds. */
export const locationsProvider: readonly { provider: Network; supportedProviders: Providers }[] = [
  { provider: 'facebook', supportedProviders: ['facebook', 'instagram'] },
  { provider: 'threads', supportedProviders: ['threads'] },
];
