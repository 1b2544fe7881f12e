import { AppStrings, translate } from '@/i18n';
import type { ErrorBody } from './types';

/** What the service says went wrong. It trusts no part of the body to be what it should. */
export function errorTexts(body: unknown): string[] {
  const { error, errors, message } = (body ?? {}) as ErrorBody;
  return [error, errors, message]
    .flat()
    .filter((text): text is string => typeof text === 'string' && text.trim() !== '');
}

/** The text to show for a failed result: the service's own, else the given one, else a general one. */
export function firstError(result: { payload?: unknown } | undefined, fallback?: string): string {
  const answer = result?.payload as { data?: unknown } | undefined;
  return errorTexts(answer?.data)[0] ?? fallback ?? translate(AppStrings.APP_REQUEST_FAILED);
}
