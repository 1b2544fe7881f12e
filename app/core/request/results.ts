import { showError } from '@/foundation/banners';
import { AppStrings, translate, type TextKey } from '@/i18n';
import { FAIL, SUCCESS } from '../actionTypes';
import type { ErrorBody, Outcome, Result } from './types';

// A dropped call is neither of the two, so `!failed(result)` does not mean success.

export const succeeded = <Given extends Result>(
  result: Given,
): result is Extract<Given, { type: `${string}_SUCCESS` }> => result !== undefined && result.type.endsWith(SUCCESS);

export const failed = <Given extends Result>(result: Given): result is Extract<Given, { type: `${string}_FAIL` }> =>
  result !== undefined && result.type.endsWith(FAIL);

/** Whether a change went through. A failure is shown, with the given text or else the service's. */
export function wentThrough<Given extends Result>(
  result: Given,
  failure?: TextKey,
): result is Extract<Given, { type: `${string}_SUCCESS` }> {
  if (failed(result)) showError(failure && !isUncertain(result) ? translate(failure) : firstError(result));
  return succeeded(result);
}

/** The account exists, but its e-mail address waits to be confirmed. */
export const needsEmailConfirmation = (result: Result) => failed(result) && result.payload?.status === 423;

/**
 * Takes a failure's payload. 502 and 504 come from a gateway that doesn't know either whether the call went through.
 */
export const isUnanswered = (answer: { status: number | string } | undefined) =>
  !answer || answer.status === 502 || answer.status === 504;

const UNCERTAIN = 'uncertain';

/** No answer came, but the call may have gone through. Its text says so. */
export const uncertain = (): Outcome => ({
  ok: false,
  payload: { status: UNCERTAIN, data: { errors: [translate(AppStrings.APP_MAY_HAVE_GONE_THROUGH)] } },
});

export const isUncertain = (result: { payload?: unknown } | undefined) =>
  (result?.payload as { status?: unknown } | undefined)?.status === UNCERTAIN;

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
