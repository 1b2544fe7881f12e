import { failed, firstError, succeeded, type Result } from '@/core/request';
import type { Media } from '@/foundation/records';
import { AppStrings, translate } from '@/i18n';

export interface MediaOutcome {
  /** The usable records, in the order in which they came. */
  media: Media[];
  /** The first error text. It can stand beside usable records. */
  error?: string;
}

type Entry = (Partial<Media> & { error?: unknown }) | null | undefined;

/** For what the service made of files or addresses: a record or a list, in which any entry may be an error. */
export function sortOutMedia(made: unknown): MediaOutcome {
  const entries = [made].flat() as Entry[];
  return {
    media: entries.filter((entry): entry is Media => entry?.id != null && !entry.error),
    error: entries.map(entry => entry?.error).find((error): error is string => typeof error === 'string' && !!error),
  };
}

/** Reads any result of `generateMediaFromUrl`. Only a dropped call gives neither media nor an error. */
export function mediaFromUrlOutcome(result: Result): MediaOutcome {
  // A job has the records in `payload`, a direct answer in `data`.
  const answer = result?.payload as { payload?: unknown; data?: unknown } | undefined;
  const { media, error } = sortOutMedia(answer?.payload ?? answer?.data);
  if (failed(result)) return { media, error: firstError(result, error) };
  const isEmpty = succeeded(result) && media.length === 0;
  return { media, error: error ?? (isEmpty ? translate(AppStrings.APP_REQUEST_FAILED) : undefined) };
}
