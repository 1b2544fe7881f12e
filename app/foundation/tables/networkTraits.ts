// What each network can do, a table for each topic. Whoever adds a network answers every question here; the compiler
// then asks for the texts and limits that follow from the answers.
import type { MediaType, Network, PostKind, Provider } from '../records';
import type { ByProvider } from './networks';

/**
 * The networks that give another answer. A network that the table lacks is included, so that the compiler asks for all
 * it needs at once.
 */
type Except<Table, Trait extends string, Answer> = {
  [P in Provider]: P extends keyof Table ? (Table[P] extends Record<Trait, Answer> ? never : P) : P;
}[Provider];

interface TextTraits {
  /** "weighted": the network counts characters by rules of its own. */
  length: 'units' | 'weighted';
  /** What a mention shows of the account: "@" and its `id`, its `username` or its `name`. */
  mentions: 'at' | 'username' | 'name' | 'none';
  /** The posts that have a title. "spoiler": all, and it warns of what the text holds. */
  titles: 'all' | 'articles' | 'photos' | 'videos' | 'spoiler' | 'none';
  /** A post names its language. */
  hasLanguage: boolean;
  /** A status may go out without text. */
  mayBeBlank: boolean;
}

const text = {
  default: { length: 'units', mentions: 'none', titles: 'none', hasLanguage: false, mayBeBlank: false },
  facebook: { length: 'units', mentions: 'name', titles: 'videos', hasLanguage: false, mayBeBlank: false },
  twitter: { length: 'weighted', mentions: 'at', titles: 'none', hasLanguage: false, mayBeBlank: false },
  linkedin: { length: 'units', mentions: 'name', titles: 'videos', hasLanguage: false, mayBeBlank: false },
  pinterest: { length: 'units', mentions: 'none', titles: 'all', hasLanguage: false, mayBeBlank: true },
  google: { length: 'units', mentions: 'none', titles: 'none', hasLanguage: false, mayBeBlank: true },
  instagram: { length: 'units', mentions: 'at', titles: 'none', hasLanguage: false, mayBeBlank: true },
  youtube: { length: 'units', mentions: 'none', titles: 'all', hasLanguage: false, mayBeBlank: true },
  wordpress_basic: { length: 'units', mentions: 'none', titles: 'articles', hasLanguage: false, mayBeBlank: true },
  wordpress_oauth: { length: 'units', mentions: 'none', titles: 'articles', hasLanguage: false, mayBeBlank: true },
  tiktok: { length: 'units', mentions: 'none', titles: 'photos', hasLanguage: false, mayBeBlank: false },
  telegram: { length: 'units', mentions: 'none', titles: 'none', hasLanguage: false, mayBeBlank: false },
  mastodon: { length: 'weighted', mentions: 'at', titles: 'spoiler', hasLanguage: true, mayBeBlank: false },
  threads: { length: 'weighted', mentions: 'at', titles: 'none', hasLanguage: false, mayBeBlank: false },
  bluesky: { length: 'weighted', mentions: 'username', titles: 'none', hasLanguage: true, mayBeBlank: false },
} as const satisfies Record<Provider, TextTraits>;

export const textTraits: ByProvider<TextTraits> = text;

export type WeightedNetwork = Except<typeof text, 'length', 'units'>;

interface ContentTraits {
  /**
   * What an attached link becomes: a card, whose text the user may edit ("editableCard") or which replaces the address
   * at the end of the text ("cardForAddress"), or a photo post of the link's picture.
   */
  links: 'editableCard' | 'card' | 'cardForAddress' | 'picture';
  polls: boolean;
  /** What an empty post offers to add. */
  media: readonly MediaType[];
  /** A post of a GIF can go out. */
  gifs: boolean;
  /** The network whose search finds its places. */
  places: 'facebook' | 'threads' | 'none';
  /** No post goes out with a text alone. */
  needsMedia: boolean;
}

export const allMedia: readonly MediaType[] = ['photo', 'video', 'gif'];
const noGifs: readonly MediaType[] = ['photo', 'video'];

const content = {
  default: { links: 'editableCard', polls: false, media: allMedia, gifs: true, places: 'none', needsMedia: false },
  facebook: { links: 'editableCard', polls: false, media: allMedia, gifs: true, places: 'facebook', needsMedia: false },
  twitter: { links: 'cardForAddress', polls: true, media: allMedia, gifs: true, places: 'none', needsMedia: false },
  linkedin: { links: 'editableCard', polls: true, media: allMedia, gifs: true, places: 'none', needsMedia: false },
  pinterest: { links: 'picture', polls: false, media: allMedia, gifs: false, places: 'none', needsMedia: true },
  google: { links: 'picture', polls: false, media: ['photo'], gifs: false, places: 'none', needsMedia: false },
  instagram: { links: 'picture', polls: false, media: noGifs, gifs: false, places: 'facebook', needsMedia: true },
  youtube: { links: 'picture', polls: false, media: ['video'], gifs: false, places: 'none', needsMedia: true },
  wordpress_basic: { links: 'picture', polls: false, media: allMedia, gifs: false, places: 'none', needsMedia: false },
  wordpress_oauth: { links: 'picture', polls: false, media: allMedia, gifs: false, places: 'none', needsMedia: false },
  tiktok: { links: 'picture', polls: false, media: noGifs, gifs: false, places: 'none', needsMedia: true },
  telegram: { links: 'card', polls: false, media: allMedia, gifs: true, places: 'none', needsMedia: false },
  mastodon: { links: 'cardForAddress', polls: true, media: allMedia, gifs: true, places: 'none', needsMedia: false },
  threads: { links: 'cardForAddress', polls: false, media: noGifs, gifs: true, places: 'threads', needsMedia: false },
  bluesky: { links: 'editableCard', polls: false, media: noGifs, gifs: false, places: 'none', needsMedia: false },
} as const satisfies Record<Provider, ContentTraits>;

export const contentTraits: ByProvider<ContentTraits> = content;

export type PollNetwork = Except<typeof content, 'polls', false>;
export type MediaNetwork = Except<typeof content, 'needsMedia', false>;

/** The picture that stands for a video: one of its frames, or any. */
type Cover = 'any' | 'frame' | 'none';

interface MediaTraits {
  /** Describes photos for those who can't see them. The network may show it to everybody, as a caption. */
  altText: 'forReaders' | 'asCaption' | 'none';
  gifAltText: boolean;
  /** People, products or collaborators can be tagged. */
  tags: boolean;
  /** By kind of post where they differ. */
  cover: Cover | Partial<Record<PostKind, Cover>>;
}

const media = {
  default: { altText: 'asCaption', gifAltText: true, tags: false, cover: 'any' },
  facebook: { altText: 'asCaption', gifAltText: false, tags: true, cover: { post: 'any', reel: 'any', story: 'any' } },
  twitter: { altText: 'forReaders', gifAltText: true, tags: true, cover: 'none' },
  linkedin: { altText: 'forReaders', gifAltText: false, tags: false, cover: 'any' },
  pinterest: { altText: 'forReaders', gifAltText: false, tags: false, cover: 'any' },
  google: { altText: 'none', gifAltText: false, tags: false, cover: 'none' },
  instagram: { altText: 'asCaption', gifAltText: false, tags: true, cover: { post: 'frame', reel: 'any' } },
  youtube: { altText: 'none', gifAltText: false, tags: false, cover: { video: 'any' } },
  wordpress_basic: { altText: 'none', gifAltText: false, tags: false, cover: 'none' },
  wordpress_oauth: { altText: 'none', gifAltText: false, tags: false, cover: 'none' },
  tiktok: { altText: 'none', gifAltText: false, tags: false, cover: 'frame' },
  telegram: { altText: 'asCaption', gifAltText: false, tags: false, cover: 'frame' },
  mastodon: { altText: 'asCaption', gifAltText: true, tags: false, cover: 'none' },
  threads: { altText: 'asCaption', gifAltText: false, tags: false, cover: 'none' },
  bluesky: { altText: 'asCaption', gifAltText: false, tags: false, cover: 'none' },
} as const satisfies Record<Provider, MediaTraits>;

export const mediaTraits: ByProvider<MediaTraits> = media;

export type AltTextProvider = Except<typeof media, 'altText', 'none'>;
export type TaggingNetwork = Except<typeof media, 'tags', false>;

/** "fullScreen": its reels, shorts and stories. */
type Posts = 'all' | 'fullScreen' | 'none';

export type OfferedKind = Exclude<PostKind, 'automatic_long_post' | 'document'>;

interface KindTraits {
  /** The kinds of post to choose from, the usual one first. */
  kinds: readonly OfferedKind[];
  /** The posts that are shown upright, as a phone is held. */
  upright: Posts;
  /**
   * The posts that the user can choose to publish by hand, on a reminder. "someAccounts": there is no choice, but the
   * service can't post to every account.
   */
  byHand: Posts | 'someAccounts';
}

const kinds = {
  default: { kinds: [], upright: 'none', byHand: 'none' },
  facebook: { kinds: ['post', 'reel', 'story'], upright: 'fullScreen', byHand: 'fullScreen' },
  twitter: { kinds: ['post', 'long_post'], upright: 'none', byHand: 'someAccounts' },
  linkedin: { kinds: [], upright: 'none', byHand: 'none' },
  pinterest: { kinds: [], upright: 'all', byHand: 'none' },
  google: { kinds: ['update', 'photo', 'event', 'offer'], upright: 'none', byHand: 'none' },
  instagram: { kinds: ['post', 'reel', 'story'], upright: 'fullScreen', byHand: 'fullScreen' },
  youtube: { kinds: ['video', 'short'], upright: 'fullScreen', byHand: 'fullScreen' },
  wordpress_basic: { kinds: [], upright: 'none', byHand: 'none' },
  wordpress_oauth: { kinds: [], upright: 'none', byHand: 'none' },
  tiktok: { kinds: [], upright: 'all', byHand: 'all' },
  telegram: { kinds: [], upright: 'none', byHand: 'none' },
  mastodon: { kinds: [], upright: 'none', byHand: 'none' },
  threads: { kinds: [], upright: 'none', byHand: 'someAccounts' },
  bluesky: { kinds: [], upright: 'none', byHand: 'none' },
} as const satisfies Record<Provider, KindTraits>;

export const kindTraits: ByProvider<KindTraits> = kinds;

export type ReminderNetwork = Except<typeof kinds, 'byHand', 'none'>;

export const includesKind = (posts: KindTraits['byHand'] | undefined, kind: string | null | undefined) =>
  posts === 'all' || (posts === 'fullScreen' && (kind === 'reel' || kind === 'short' || kind === 'story'));

interface AccountTraits {
  /** How many of the network's accounts one post may go to. */
  perPost: 'one' | 'several';
  /** "premium": only for accounts that pay the network. */
  signatures: 'all' | 'premium' | 'none';
  /** Where its media can be put. */
  albums: 'albums' | 'boards' | 'businessPhotos' | 'none';
  /** Posts of other accounts, and of feeds, can be passed on to it. */
  takesShares: boolean;
  /** What an account may post can change, so the network is asked each time the account is selected. */
  isRefreshed: boolean;
}

export const accountTraits: ByProvider<AccountTraits> = {
  facebook: { perPost: 'several', signatures: 'all', albums: 'albums', takesShares: true, isRefreshed: false },
  twitter: { perPost: 'one', signatures: 'premium', albums: 'none', takesShares: true, isRefreshed: true },
  linkedin: { perPost: 'several', signatures: 'all', albums: 'none', takesShares: true, isRefreshed: false },
  pinterest: { perPost: 'one', signatures: 'all', albums: 'boards', takesShares: true, isRefreshed: false },
  google: { perPost: 'several', signatures: 'all', albums: 'businessPhotos', takesShares: true, isRefreshed: false },
  instagram: { perPost: 'several', signatures: 'all', albums: 'none', takesShares: true, isRefreshed: false },
  youtube: { perPost: 'one', signatures: 'all', albums: 'none', takesShares: false, isRefreshed: false },
  wordpress_basic: { perPost: 'several', signatures: 'all', albums: 'none', takesShares: true, isRefreshed: false },
  wordpress_oauth: { perPost: 'several', signatures: 'all', albums: 'none', takesShares: true, isRefreshed: false },
  tiktok: { perPost: 'one', signatures: 'all', albums: 'none', takesShares: false, isRefreshed: true },
  telegram: { perPost: 'several', signatures: 'all', albums: 'none', takesShares: true, isRefreshed: false },
  mastodon: { perPost: 'several', signatures: 'all', albums: 'none', takesShares: true, isRefreshed: true },
  threads: { perPost: 'several', signatures: 'all', albums: 'none', takesShares: true, isRefreshed: false },
  bluesky: { perPost: 'several', signatures: 'none', albums: 'none', takesShares: true, isRefreshed: false },
} satisfies Record<Network, AccountTraits>;

interface PublishedTraits {
  /** What the service can add after a post: a few comments, or a thread of further posts. */
  followUps: 'comments' | 'thread' | 'none';
  followUpMedia: 'all' | 'photos' | 'none';
  /** Which posts can be edited. "withoutAlbum": the published ones too, unless they are albums. */
  edits: 'all' | 'withoutAlbum' | 'unpublished' | 'none';
  /** How a published post can be removed. "hide": deleted or only hidden, as the user chooses. */
  removal: 'delete' | 'hide' | 'none';
  /** What people write under a post can be read and answered. */
  comments: boolean;
}

export const publishedTraits: ByProvider<PublishedTraits> = {
  facebook: { followUps: 'comments', followUpMedia: 'all', edits: 'all', removal: 'hide', comments: true },
  twitter: { followUps: 'thread', followUpMedia: 'all', edits: 'unpublished', removal: 'delete', comments: true },
  linkedin: { followUps: 'comments', followUpMedia: 'photos', edits: 'all', removal: 'delete', comments: true },
  pinterest: { followUps: 'none', followUpMedia: 'none', edits: 'unpublished', removal: 'delete', comments: false },
  google: { followUps: 'none', followUpMedia: 'none', edits: 'all', removal: 'delete', comments: false },
  instagram: { followUps: 'comments', followUpMedia: 'none', edits: 'unpublished', removal: 'none', comments: true },
  youtube: { followUps: 'comments', followUpMedia: 'none', edits: 'all', removal: 'hide', comments: true },
  wordpress_basic: { followUps: 'comments', followUpMedia: 'none', edits: 'none', removal: 'delete', comments: false },
  wordpress_oauth: { followUps: 'comments', followUpMedia: 'none', edits: 'none', removal: 'delete', comments: false },
  tiktok: { followUps: 'none', followUpMedia: 'none', edits: 'unpublished', removal: 'none', comments: false },
  telegram: { followUps: 'comments', followUpMedia: 'none', edits: 'withoutAlbum', removal: 'delete', comments: false },
  mastodon: { followUps: 'thread', followUpMedia: 'all', edits: 'all', removal: 'delete', comments: true },
  threads: { followUps: 'thread', followUpMedia: 'all', edits: 'unpublished', removal: 'none', comments: true },
  bluesky: { followUps: 'thread', followUpMedia: 'all', edits: 'unpublished', removal: 'delete', comments: true },
} satisfies Record<Network, PublishedTraits>;

interface AnalyticsTraits {
  /** "overview": of the account, and none of its posts. */
  insights: 'all' | 'overview' | 'none';
  /** Whether the network counts the people reached or the views. */
  audience: 'reach' | 'views';
  /** The accounts of others can be tracked. */
  hasCompetitors: boolean;
}

export const analyticsTraits: ByProvider<AnalyticsTraits> = {
  facebook: { insights: 'all', audience: 'reach', hasCompetitors: true },
  twitter: { insights: 'all', audience: 'reach', hasCompetitors: true },
  linkedin: { insights: 'all', audience: 'reach', hasCompetitors: false },
  pinterest: { insights: 'all', audience: 'reach', hasCompetitors: false },
  google: { insights: 'overview', audience: 'reach', hasCompetitors: false },
  instagram: { insights: 'all', audience: 'reach', hasCompetitors: true },
  youtube: { insights: 'all', audience: 'views', hasCompetitors: false },
  wordpress_basic: { insights: 'all', audience: 'reach', hasCompetitors: false },
  wordpress_oauth: { insights: 'all', audience: 'views', hasCompetitors: false },
  tiktok: { insights: 'all', audience: 'views', hasCompetitors: false },
  telegram: { insights: 'none', audience: 'reach', hasCompetitors: false },
  mastodon: { insights: 'all', audience: 'reach', hasCompetitors: false },
  threads: { insights: 'all', audience: 'views', hasCompetitors: false },
  bluesky: { insights: 'all', audience: 'reach', hasCompetitors: false },
} satisfies Record<Network, AnalyticsTraits>;
