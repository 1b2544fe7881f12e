import { AppStrings, translate } from '@/i18n';
import type { ErrorBody } from './types';

const isText = (text: unknown): text is string => typeof text === 'string' && text.trim() !== '';

/** What the service says went wrong. Any part of the body may have the wrong type. */
export function errorTexts(body: unknown): string[] {
  const { errors, message } = (body ?? {}) as ErrorBody;
  return [errors, message].flat().filter(isText);
}

/** Uploads and the AI tools give their reason in `error`. Elsewhere that may be no more than the name of the status. */
export function singleError(body: unknown) {
  const { error } = (body ?? {}) as ErrorBody;
  return isText(error) ? error : undefined;
}

/** The text to show for a failed result: the service's own, else the given one, else a general one. */
export function firstError(result: { payload?: unknown } | undefined, fallback?: string): string {
  const body = (result?.payload as { data?: unknown } | undefined)?.data;
  return errorTexts(body)[0] ?? fallback ?? singleError(body) ?? translate(AppStrings.APP_REQUEST_FAILED);
}
