import { failed, firstError, isOutage, type Result } from '@/core/request';
import { AppStrings, translate, type TextKey } from '@/i18n';

/**
 * Whether the service has turned the user's input down. A lost connection, a broken server or too many attempts say
 * nothing about a password or a code, and must not make the user doubt a right one.
 */
export function isRefused(result: Result) {
  const answer = failed(result) ? result.payload : undefined;
  return Number(answer?.status) >= 400 && !isOutage(answer);
}

export const refusalText = (result: Result, refusal: TextKey) =>
  isRefused(result) ? translate(refusal) : firstError(result, translate(AppStrings.APP_REQUEST_FAILED));
