import { firstError, isUncertain, succeeded, type Result } from '@/core/request';
import type { Media } from '@/foundation/records';

type Entry = (Partial<Media> & { error?: unknown }) | null | undefined;

const entriesOf = (made: unknown) => [made].flat() as Entry[];

const errorsOf = (entry: Entry) => (entry?.error && typeof entry.error === 'string' ? [entry.error] : []);

/** For what the service made of files or addresses: a record or a list, in which any entry may be an error. */
export function sortOutMedia(made: unknown) {
  const entries = entriesOf(made);
  return {
    media: entries.filter((entry): entry is Media => Boolean(entry?.id ?? entry?.path) && !entry?.error),
    errors: entries.flatMap(errorsOf),
  };
}

/** A job has the records in `payload`, a direct answer in `data`. */
export function madeBy(result: Result) {
  const answer = result?.payload as { payload?: unknown; data?: unknown } | undefined;
  return answer?.payload ?? answer?.data;
}

export interface MediaOutcome {
  /** None if the request has failed, or if its first record is an error. */
  media: Media[];
  /** The first error text. It can stand beside media. Only a dropped call gives neither. */
  error?: string;
}

/**
 * Reads any result of `generateMediaFromUrl`. `failureText` stands for every failure that the first record doesn't
 * explain itself.
 */
export function mediaFromUrlOutcome(result: Result, failureText?: string): MediaOutcome {
  if (!result) return { media: [] };
  const made = madeBy(result);
  const { media, errors } = sortOutMedia(made);
  const [refusal] = errorsOf(entriesOf(made)[0]);
  if (succeeded(result) && media.length > 0 && !refusal) return { media, error: errors[0] };
  const hasOwnText = failureText && !isUncertain(result);
  return { media: [], error: hasOwnText ? (refusal ?? failureText) : firstError(result, errors[0]) };
}
