import type { FollowUpComment, Id, Media, Network, VersionMedia } from '@/foundation/records';
import { readUnit, wholePart, type TimeUnit } from '@/foundation/rules/amounts';
import { isUploading } from '@/foundation/rules/mediaItems';
import { publishedTraits } from '@/foundation/tables/networkTraits';
import { AppStrings } from '@/i18n';

export const commentLimit = (network: Network) =>
  publishedTraits[network]?.followUps === 'thread'
    ? { most: 25, refusal: AppStrings.NEW_POST_FOLLOW_UP_COMMENT_25_LIMITATION }
    : { most: 2, refusal: AppStrings.NEW_POST_FOLLOW_UP_COMMENT_2_LIMITATION };

/** On these networks the comments are called a thread. */
export const isThread = (network: Network | undefined) => network === 'mastodon' || network === 'threads';

/** Nothing when no account has a comment. */
export const commentsToStore = (comments: Record<Id, FollowUpComment[]>) =>
  Object.values(comments).some(list => list.length > 0) ? comments : undefined;

/** A saved post may hold it in a list. */
export const mediumOf = ({ media }: Pick<FollowUpComment, 'media'>): Media | undefined => [media ?? []].flat()[0];

export interface CommentDraft {
  text: string;
  medium?: VersionMedia;
  hasDelay: boolean;
  /** As typed. */
  duration: number | string;
  unit: TimeUnit;
  language: string;
}

export const noDelay = { hasDelay: false, duration: 0, unit: 'Minute' } as const;

export function draftOf({ text, media, delay, language }: Partial<FollowUpComment> = {}): CommentDraft {
  return {
    text: text ?? '',
    medium: mediumOf({ media }),
    language: language || 'en',
    ...(delay && wholePart(delay.duration) > 0
      ? { hasDelay: true, duration: delay.duration, unit: readUnit(delay.unit) }
      : noDelay),
  };
}

/** Nothing while its upload runs, or while it holds neither text, medium nor delay. */
export function commentOf({ text, medium, duration, unit, language }: CommentDraft): FollowUpComment | undefined {
  if (medium && isUploading(medium)) return undefined;
  if (!medium && text === '' && wholePart(duration) === 0) return undefined;
  return { text, media: medium ?? [], delay: { duration: duration || 0, unit }, language };
}
