import type { Network, Provider } from '../records';
import { accountTraits, contentTraits, mediaTraits, publishedTraits, textTraits } from './networkTraits';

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

/**
 * A table in which a network without an entry has no such limit, option or text. The service may know networks that an
 * older app does not, so any can be missing. Write tables with `satisfies Record<Network, …>`: the compiler then asks
 * for all known ones.
 */
export type ByProvider<Value> = Readonly<Partial<Record<Provider, Value>>>;

type Providers = readonly Provider[];

const providers = Object.keys(socialProviders) as Provider[];
export const networks = providers.filter(provider => provider !== 'default');

/** The same network, connected in two ways. Its posts are only read: the composer can't write them. */
export const isWordPress = (provider: Provider | undefined) =>
  provider === 'wordpress_basic' || provider === 'wordpress_oauth';

/** The networks with a row in the table that passes the test. */
export const providersWith = <Traits>(table: ByProvider<Traits>, test: (traits: Traits) => boolean): Providers =>
  providers.filter(provider => {
    const traits = table[provider];
    return traits !== undefined && test(traits);
  });

/** The others turn an attached link into a photo post of its preview picture. */
export const providerSupportingLinks = providersWith(contentTraits, ({ links }) => links !== 'picture');

/** These keep a link's preview as the user edited it. */
export const providersSupportingLinkEdit = providersWith(contentTraits, ({ links }) => links === 'editableCard');

/** These cut an attached link's address off the end of the text. */
export const providersThatShouldRemoveLinkFromText = providersWith(
  contentTraits,
  ({ links }) => links === 'cardForAddress',
);

export const providerSupportingGifs = providersWith(contentTraits, ({ gifs }) => gifs);

export const providersSupportingPolls = providersWith(contentTraits, ({ polls }) => polls);

export const providersSupportingAltText = providersWith(mediaTraits, ({ altText }) => altText !== 'none');

export const providersSupportingGIFAltText = providersWith(mediaTraits, ({ gifAltText }) => gifAltText);

export const providersSupportingFollowUpCommentAltText = providersWith(
  publishedTraits,
  ({ followUps }) => followUps === 'thread',
);

export const supportFollowUpCommentsMedia = providersWith(
  publishedTraits,
  ({ followUpMedia }) => followUpMedia !== 'none',
);

export const providersSupportingMentions = providersWith(textTraits, ({ mentions }) => mentions !== 'none');

/** These show a mention as "@" and its `id`. */
export const providersThatUsesAtInMentions = providersWith(textTraits, ({ mentions }) => mentions === 'at');

/** These show a mention as its `username`. Networks in neither list show its `name`. */
export const providersThatParseUsernameInMentions = providersWith(
  textTraits,
  ({ mentions }) => mentions === 'username',
);

/** X is not listed, yet only its `premium` accounts get a signature. */
export const providersNotSupportingSignatures = providersWith(accountTraits, ({ signatures }) => signatures === 'none');

export const providersNotAllowingMultipleAccountsSelection = providersWith(
  accountTraits,
  ({ perPost }) => perPost === 'one',
);

/** Networks that are spared the error about a status without text. */
export const blankPostsProviders = providersWith(textTraits, ({ mayBeBlank }) => mayBeBlank);

const placeSearches = ['facebook', 'threads'] as const satisfies Network[];

/** Whose place search is asked, and which networks can carry a place that it finds. */
export const locationsProvider: readonly { provider: Network; supportedProviders: Providers }[] = placeSearches.map(
  provider => ({ provider, supportedProviders: providersWith(contentTraits, ({ places }) => places === provider) }),
);
