import type { MediaType, PostKind, PostType } from '@/foundation/records';

export const postType = {
  status: 'status',
  photo: 'photo',
  video: 'video',
  link: 'link',
  gif: 'gif',
  article: 'article',
  carousel: 'carousel',
  poll: 'poll',
} as const satisfies { [T in PostType]: T };

export const mediaType = { photo: 'photo', video: 'video', gif: 'gif' } as const satisfies { [T in MediaType]: T };

/** The values that one network knows for a version's `details.type`. */
type Kinds = Record<string, PostKind>;

export const facebookPostTypes = { post: 'post', reel: 'reel', story: 'story' } as const satisfies Kinds;

export const instagramPostTypes = { post: 'post', reel: 'reel', story: 'story' } as const satisfies Kinds;

export const twitterPostTypes = {
  post: 'post',
  longPost: 'long_post',
  automaticLongPost: 'automatic_long_post',
} as const satisfies Kinds;

/** Photos published as the pages of a PDF document. */
export const linkedinPostType = { document: 'document' } as const satisfies Kinds;

export const youtubePostTypes = { video: 'video', short: 'short' } as const satisfies Kinds;

export const googleTypes = {
  update: 'update',
  photo: 'photo',
  event: 'event',
  offer: 'offer',
} as const satisfies Kinds;

/** "url" and "details" are fields of the version itself; the others lie inside its `details`. */
export const googleAttributes = {
  title: 'title',
  startDate: 'start',
  endDate: 'end',
  coupon: 'coupon',
  terms: 'terms',
  url: 'url',
  details: 'details',
} as const;
