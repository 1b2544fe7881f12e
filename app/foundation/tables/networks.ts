import type { Network, Provider } from '../records';
import { accountTraits, contentTraits, publishedTraits, textTraits } from './networkTraits';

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

const providers = Object.keys(socialProviders) as Provider[];

/** The networks with a row in the table that passes the test. */
const having = <Traits>(table: ByProvider<Traits>, test: (traits: Traits) => boolean): Providers =>
  providers.filter(provider => {
    const traits = table[provider];
    return traits !== undefined && test(traits);
  });

/** The others turn an attached link into a photo post of its preview picture. */
export const providerSupportingLinks = having(contentTraits, ({ links }) => links !== 'picture');

/** These keep a link's preview as the user edited it. */
export const providersSupportingLinkEdit = having(contentTraits, ({ links }) => links === 'editableCard');

/** These cut an attached link's address off the end of the text. */
export const providersThatShouldRemoveLinkFromText = having(contentTraits, ({ links }) => links === 'cardForAddress');

export const providerSupportingGifs = having(contentTraits, ({ gifs }) => gifs);

export const providersSupportingPolls = having(contentTraits, ({ polls }) => polls);

export const providersSupportingAltText = having(contentTraits, ({ altText }) => altText !== 'none');

export const providersSupportingGIFAltText = having(contentTraits, ({ gifAltText }) => gifAltText);

export const providersSupportingFollowUpCommentAltText = having(
  publishedTraits,
  ({ followUps }) => followUps === 'thread',
);

export const supportFollowUpCommentsMedia = having(publishedTraits, ({ followUpMedia }) => followUpMedia !== 'none');

export const providersSupportingMentions = having(textTraits, ({ mentions }) => mentions !== 'none');

/** These show a mention as "@" and its `id`. */
export const providersThatUsesAtInMentions = having(textTraits, ({ mentions }) => mentions === 'at');

/** These show a mention as its `username`. Networks in neither list show its `name`. */
export const providersThatParseUsernameInMentions = having(textTraits, ({ mentions }) => mentions === 'username');

/** X is not listed, yet only its `premium` accounts get a signature. */
export const providersNotSupportingSignatures = having(accountTraits, ({ signatures }) => signatures === 'none');

export const providersNotAllowingMultipleAccountsSelection = having(accountTraits, ({ perPost }) => perPost === 'one');

/** Networks that are spared the error about a status without text. */
export const blankPostsProviders = having(textTraits, ({ mayBeBlank }) => mayBeBlank);

const placeSearches = ['facebook', 'threads'] as const satisfies Network[];

/** Whose place search is asked, and which networks can carry a place that it finds. */
export const locationsProvider: readonly { provider: Network; supportedProviders: Providers }[] = placeSearches.map(
  provider => ({ provider, supportedProviders: having(accountTraits, ({ places }) => places === provider) }),
);
