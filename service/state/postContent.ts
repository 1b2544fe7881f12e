// What a post says and shows: the part of it that the composer writes.
import type { Account, ContentFields, Network, PostDetails, PostType } from '@/foundation/records';

import { is, type Shape } from '../http/is';
import { postTypes } from './postFilter';

/** The ids of the service's own media are numbers; those of GIFs and of links' pictures are texts. */
export const anyId = (value: unknown, field: string) => (typeof value === 'string' ? is.filled : is.id)(value, field);

export const sentMedium = is.whole({
  id: is.optional(anyId),
  type: is.oneOf(['photo', 'video', 'gif']),
  path: is.filled,
});

const card = is.whole({ url: is.filled });

/** Further fields of a version, such as the `id` and `state` of a reused post, mean nothing here. */
export const versionFields = {
  type: is.oneOf(postTypes),
  text: is.optional(is.text),
  title: is.optional(is.nullable(is.text)),
  url: is.optional(is.nullable(is.text)),
  details: is.optional(is.whole({})),
  media: is.optional(is.list(sentMedium)),
  link: is.optional(card),
  sublinks: is.optional(is.list(card)),
  question: is.optional(is.text),
  options: is.optional(is.list(is.text)),
  duration: is.optional(anyId),
} satisfies Shape<keyof ContentFields>;

export const version = is.record(versionFields);

export type SentVersion = ReturnType<typeof version>;

const scheduleFields = new Set<string>([
  'repeat',
  'repeat_rate',
  'days_of_week',
  'start_date',
  'end_date',
  'gap',
  'gap_freq',
  'solo',
  'expire_count',
  'expire_date',
  'label',
] satisfies (keyof PostDetails)[]);

const detailsWhere = (details: object | undefined, fits: (field: string) => boolean): PostDetails =>
  Object.fromEntries(Object.entries(details ?? {}).filter(([field]) => fits(field)));

/** The rule of a recurring or recycling post, which shares `details` with the network's settings. */
export const scheduleIn = (details: PostDetails) => detailsWhere(details, field => scheduleFields.has(field));

const withoutMedia: PostType[] = ['status', 'link', 'poll'];

/** Names every field, to replace older content entirely. Drops what `sent` still holds from another type of post. */
export function contentOf(sent: SentVersion): ContentFields {
  const { type } = sent;
  const poll = type === 'poll' ? sent : undefined;
  return {
    type,
    text: sent.text ?? '',
    title: sent.title || undefined,
    url: sent.url || undefined,
    details: detailsWhere(sent.details, field => !scheduleFields.has(field)),
    media: withoutMedia.includes(type) ? undefined : sent.media?.map(medium => ({ ...medium, uploadInfo: undefined })),
    link: type === 'link' || type === 'carousel' ? sent.link : undefined,
    sublinks: type === 'carousel' ? sent.sublinks : undefined,
    question: poll?.question,
    options: poll?.options,
    duration: poll?.duration,
  } satisfies Record<keyof ContentFields, unknown>;
}

const textLimits: Partial<Record<Network, number>> = {
  facebook: 10000,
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

function textLimit({ provider, characters, premium, verified }: Account, { details, media }: ContentFields) {
  if (provider === 'twitter' && details.type?.endsWith('long_post') && (premium || verified)) return 25000;
  if (provider === 'telegram' && media?.length) return 1024;
  return characters ?? textLimits[provider] ?? Infinity;
}

const graphemes = new Intl.Segmenter();
const shortenedLink = 'x'.repeat(23);

/** Roughly as the networks count, and in doubt less: a text that the app's counter accepts is never refused. */
function lengthOn(provider: Network, text = '') {
  let shown = text.replace(/@(?:mention|shortcode)\[([^[]*?)\]\([^()^]*\)/gi, '$1');
  if (provider === 'mastodon') shown = shown.replace(/(@[\w.]+)@[\w.-]+/g, '$1');
  if (provider === 'twitter' || provider === 'mastodon')
    shown = shown.replace(/(?=\S{24})\S+\.[a-z]{2,}\S*/gi, shortenedLink);
  return [...graphemes.segment(shown)].length;
}

/** Why the account's network would refuse the options of a post, if it would. */
export function objectionToOptions({ provider, creator_info }: Account, { details }: ContentFields) {
  const { type, title, start, end, privacy, reminder } = details;
  if (provider === 'google' && (type === 'event' || type === 'offer')) {
    if (!title?.trim()) return `An ${type} needs a title.`;
    if (!start || !end) return `An ${type} needs a start and an end date.`;
  }
  const lacksLevel = provider === 'tiktok' && privacy && !creator_info?.privacy_level_options.includes(privacy);
  return lacksLevel && !reminder ? 'This privacy level is not available to the account.' : undefined;
}

/** Why the account's network would refuse this content, if it would. */
export function objectionTo(account: Account, content: ContentFields) {
  const limit = textLimit(account, content);
  if (lengthOn(account.provider, content.text) > limit) return `The text is longer than ${limit} characters.`;
  return objectionToOptions(account, content);
}
