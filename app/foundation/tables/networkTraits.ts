// What each network can do, a table for each topic. Whoever adds a network answers every question here; the compiler
// then asks for the texts and limits that follow from the answers.
import type { MediaType, Network, PostKind, Provider } from '../records';

type ByProvider<Traits> = Readonly<Record<Provider, Readonly<Traits>>>;
type ByNetwork<Traits> = Readonly<Record<Network, Readonly<Traits>>>;

interface TextTraits {
  /** "weighted": the network counts characters by rules of its own. */
  length: 'units' | 'weighted';
  /** What a mention shows of the account: "@" and its `id`, its `username` or its `name`. */
  mentions: 'at' | 'username' | 'name' | 'none';
  /** The posts that have a title. */
  titles: 'all' | 'articles' | 'photos' | 'videos' | 'none';
  /** A post names its language. */
  hasLanguage: boolean;
  /** A status may go out without text. */
  mayBeBlank: boolean;
}

export const textTraits: ByProvider<TextTraits> = {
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
  mastodon: { length: 'weighted', mentions: 'at', titles: 'all', hasLanguage: true, mayBeBlank: false },
  threads: { length: 'weighted', mentions: 'at', titles: 'none', hasLanguage: false, mayBeBlank: false },
  bluesky: { length: 'weighted', mentions: 'username', titles: 'none', hasLanguage: true, mayBeBlank: false },
};

interface ContentTraits {
  /**
   * What an attached link becomes: a card, whose text the user may edit, or which takes the place of the address behind
   * the text; or a photo post of the link's picture.
   */
  links: 'editableCard' | 'card' | 'cardForAddress' | 'picture';
  polls: boolean;
  /** What an empty post offers to add. */
  media: readonly MediaType[];
  /** A post of a GIF goes out as one. Elsewhere it is an error. */
  gifs: boolean;
  /** Photos are described for those who can't see them. The network may show the text to everybody, as a caption. */
  altText: 'forReaders' | 'asCaption' | 'none';
  gifAltText: boolean;
}

const any: readonly MediaType[] = ['photo', 'video', 'gif'];
const noGifs: readonly MediaType[] = ['photo', 'video'];
const photo: readonly MediaType[] = ['photo'];
const video: readonly MediaType[] = ['video'];

export const contentTraits: ByProvider<ContentTraits> = {
  default: { links: 'editableCard', polls: false, media: any, gifs: true, altText: 'asCaption', gifAltText: true },
  facebook: { links: 'editableCard', polls: false, media: any, gifs: true, altText: 'asCaption', gifAltText: false },
  twitter: { links: 'cardForAddress', polls: true, media: any, gifs: true, altText: 'forReaders', gifAltText: true },
  linkedin: { links: 'editableCard', polls: true, media: any, gifs: true, altText: 'forReaders', gifAltText: false },
  pinterest: { links: 'picture', polls: false, media: any, gifs: false, altText: 'forReaders', gifAltText: false },
  google: { links: 'picture', polls: false, media: photo, gifs: false, altText: 'none', gifAltText: false },
  instagram: { links: 'picture', polls: false, media: noGifs, gifs: false, altText: 'asCaption', gifAltText: false },
  youtube: { links: 'picture', polls: false, media: video, gifs: false, altText: 'none', gifAltText: false },
  wordpress_basic: { links: 'picture', polls: false, media: any, gifs: false, altText: 'none', gifAltText: false },
  wordpress_oauth: { links: 'picture', polls: false, media: any, gifs: false, altText: 'none', gifAltText: false },
  tiktok: { links: 'picture', polls: false, media: noGifs, gifs: false, altText: 'none', gifAltText: false },
  telegram: { links: 'card', polls: false, media: any, gifs: true, altText: 'asCaption', gifAltText: false },
  mastodon: { links: 'cardForAddress', polls: true, media: any, gifs: true, altText: 'asCaption', gifAltText: true },
  threads: {
    links: 'cardForAddress',
    polls: false,
    media: noGifs,
    gifs: true,
    altText: 'asCaption',
    gifAltText: false,
  },
  bluesky: { links: 'editableCard', polls: false, media: noGifs, gifs: false, altText: 'asCaption', gifAltText: false },
};

/** "fullScreen": for reels, shorts and stories. */
type Kinds = 'all' | 'fullScreen' | 'none';

/** The picture that stands for a video: one of its frames, or any. */
type Cover = 'any' | 'frame' | 'none';

interface KindTraits {
  /** The kinds of post to choose from, the usual one first. */
  kinds: readonly PostKind[];
  /** Shown upright, as a phone is held. */
  upright: Kinds;
  /** The user may choose to publish it by hand, on a reminder. */
  byHand: Kinds;
  /** One for all kinds, or those of the kinds that have any. */
  cover: Cover | Partial<Record<PostKind, Cover>>;
}

const withStories: readonly PostKind[] = ['post', 'reel', 'story'];

export const kindTraits: ByProvider<KindTraits> = {
  default: { kinds: [], upright: 'none', byHand: 'none', cover: 'any' },
  facebook: { kinds: withStories, upright: 'fullScreen', byHand: 'fullScreen', cover: 'any' },
  twitter: { kinds: ['post', 'long_post'], upright: 'none', byHand: 'none', cover: 'none' },
  linkedin: { kinds: [], upright: 'none', byHand: 'none', cover: 'any' },
  pinterest: { kinds: [], upright: 'all', byHand: 'none', cover: 'any' },
  google: { kinds: ['update', 'photo', 'event', 'offer'], upright: 'none', byHand: 'none', cover: 'none' },
  instagram: {
    kinds: withStories,
    upright: 'fullScreen',
    byHand: 'fullScreen',
    cover: { post: 'frame', reel: 'any' },
  },
  youtube: { kinds: ['video', 'short'], upright: 'fullScreen', byHand: 'fullScreen', cover: { video: 'any' } },
  wordpress_basic: { kinds: [], upright: 'none', byHand: 'none', cover: 'none' },
  wordpress_oauth: { kinds: [], upright: 'none', byHand: 'none', cover: 'none' },
  tiktok: { kinds: [], upright: 'all', byHand: 'all', cover: 'frame' },
  telegram: { kinds: [], upright: 'none', byHand: 'none', cover: 'frame' },
  mastodon: { kinds: [], upright: 'none', byHand: 'none', cover: 'none' },
  threads: { kinds: [], upright: 'none', byHand: 'none', cover: 'none' },
  bluesky: { kinds: [], upright: 'none', byHand: 'none', cover: 'none' },
};

interface AccountTraits {
  /** How many of the network's accounts one post may go to. */
  perPost: 'one' | 'several';
  /** "premium": only for accounts that pay the network. */
  signatures: 'all' | 'premium' | 'none';
  /** The network whose search finds the places of its posts. */
  places: 'facebook' | 'threads' | 'none';
  /** Where its media can be put. */
  albums: 'albums' | 'boards' | 'businessPhotos' | 'none';
  /** Posts of other accounts, and of feeds, can be passed on to it. */
  takesShares: boolean;
}

export const accountTraits: ByNetwork<AccountTraits> = {
  facebook: { perPost: 'several', signatures: 'all', places: 'facebook', albums: 'albums', takesShares: true },
  twitter: { perPost: 'one', signatures: 'premium', places: 'none', albums: 'none', takesShares: true },
  linkedin: { perPost: 'several', signatures: 'all', places: 'none', albums: 'none', takesShares: true },
  pinterest: { perPost: 'one', signatures: 'all', places: 'none', albums: 'boards', takesShares: true },
  google: { perPost: 'several', signatures: 'all', places: 'none', albums: 'businessPhotos', takesShares: true },
  instagram: { perPost: 'several', signatures: 'all', places: 'facebook', albums: 'none', takesShares: true },
  youtube: { perPost: 'one', signatures: 'all', places: 'none', albums: 'none', takesShares: false },
  wordpress_basic: { perPost: 'several', signatures: 'all', places: 'none', albums: 'none', takesShares: true },
  wordpress_oauth: { perPost: 'several', signatures: 'all', places: 'none', albums: 'none', takesShares: true },
  tiktok: { perPost: 'one', signatures: 'all', places: 'none', albums: 'none', takesShares: false },
  telegram: { perPost: 'several', signatures: 'all', places: 'none', albums: 'none', takesShares: true },
  mastodon: { perPost: 'several', signatures: 'all', places: 'none', albums: 'none', takesShares: true },
  threads: { perPost: 'several', signatures: 'all', places: 'threads', albums: 'none', takesShares: true },
  bluesky: { perPost: 'several', signatures: 'none', places: 'none', albums: 'none', takesShares: true },
};

interface PublishedTraits {
  /** What the service can put behind a post: a few comments, or a thread of further posts. */
  followUps: 'comments' | 'thread' | 'none';
  followUpMedia: 'all' | 'photos' | 'none';
  /** Until when a post can be edited. "withoutAlbum": also afterwards, unless it is an album. */
  edits: 'always' | 'withoutAlbum' | 'untilPublished' | 'never';
  /** How the service can take a post back. */
  removal: 'delete' | 'deleteOrHide' | 'none';
}

export const publishedTraits: ByNetwork<PublishedTraits> = {
  facebook: { followUps: 'comments', followUpMedia: 'all', edits: 'always', removal: 'deleteOrHide' },
  twitter: { followUps: 'thread', followUpMedia: 'all', edits: 'untilPublished', removal: 'delete' },
  linkedin: { followUps: 'comments', followUpMedia: 'photos', edits: 'always', removal: 'delete' },
  pinterest: { followUps: 'none', followUpMedia: 'none', edits: 'untilPublished', removal: 'delete' },
  google: { followUps: 'none', followUpMedia: 'none', edits: 'always', removal: 'delete' },
  instagram: { followUps: 'comments', followUpMedia: 'none', edits: 'untilPublished', removal: 'none' },
  youtube: { followUps: 'comments', followUpMedia: 'none', edits: 'always', removal: 'deleteOrHide' },
  wordpress_basic: { followUps: 'comments', followUpMedia: 'none', edits: 'never', removal: 'delete' },
  wordpress_oauth: { followUps: 'comments', followUpMedia: 'none', edits: 'never', removal: 'delete' },
  tiktok: { followUps: 'none', followUpMedia: 'none', edits: 'untilPublished', removal: 'none' },
  telegram: { followUps: 'comments', followUpMedia: 'none', edits: 'withoutAlbum', removal: 'delete' },
  mastodon: { followUps: 'thread', followUpMedia: 'all', edits: 'always', removal: 'delete' },
  threads: { followUps: 'thread', followUpMedia: 'all', edits: 'untilPublished', removal: 'none' },
  bluesky: { followUps: 'thread', followUpMedia: 'all', edits: 'untilPublished', removal: 'delete' },
};

interface AnalyticsTraits {
  /** "overview": of the account, and none of its posts. */
  insights: 'all' | 'overview' | 'none';
  /** Whether the network counts the people reached or the views. */
  audience: 'reach' | 'views';
  /** The accounts of others can be tracked. */
  hasCompetitors: boolean;
}

export const analyticsTraits: ByNetwork<AnalyticsTraits> = {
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
};
