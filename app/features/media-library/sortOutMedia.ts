import { firstError, isUncertain, succeeded, type Result } from '@/core/request';
import type { Media } from '@/foundation/records';

interface SortedMedia {
  /** The usable records, in the order in which they came. */
  media: Media[];
  /** The first error text. It can stand beside usable records. */
  error?: string;
}

export interface MediaOutcome extends SortedMedia {
  /** The request failed, made nothing, or its first record is an error: a panel then uses none of the media. */
  isRefused: boolean;
}

type Entry = (Partial<Media> & { error?: unknown }) | null | undefined;

const entriesOf = (made: unknown) => [made].flat() as Entry[];

const errorOf = (entry: Entry) => (typeof entry?.error === 'string' && entry.error) || undefined;

export const errorsIn = (made: unknown) => entriesOf(made).flatMap(entry => errorOf(entry) ?? []);

/** For what the service made of files or addresses: a record or a list, in which any entry may be an error. */
export function sortOutMedia(made: unknown): SortedMedia {
  return {
    media: entriesOf(made).filter((entry): entry is Media => Boolean(entry?.id ?? entry?.path) && !entry?.error),
    error: errorsIn(made)[0],
  };
}

/** A job has the records in `payload`, a direct answer in `data`. */
export function madeBy(result: Result) {
  const answer = result?.payload as { payload?: unknown; data?: unknown } | undefined;
  return answer?.payload ?? answer?.data;
}

/**
 * Reads any result of `generateMediaFromUrl`. Only a dropped call gives neither media nor an error.
 * `failureText` stands for every failure that the first record doesn't explain itself.
 */
export function mediaFromUrlOutcome(result: Result, failureText?: string): MediaOutcome {
  const made = madeBy(result);
  const { media, error } = sortOutMedia(made);
  const refusal = errorOf(entriesOf(made)[0]);
  if (!result || (succeeded(result) && media.length > 0 && !refusal)) return { media, error, isRefused: !result };
  const hasOwnText = failureText && !isUncertain(result);
  return { media, error: hasOwnText ? (refusal ?? failureText) : firstError(result, error), isRefused: true };
}
