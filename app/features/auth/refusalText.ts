import { failed, type Result } from '@/core/request';
import { AppStrings, translate, type TextKey } from '@/i18n';

/**
 * `refusal` only where the service has turned the user's input down. A lost connection or a broken server says nothing
 * about a password or a code, and must not make the user doubt a right one.
 */
export function refusalText(result: Result, refusal: TextKey) {
  const status = failed(result) ? Number(result.payload?.status) : NaN;
  return translate(status >= 400 && status < 500 ? refusal : AppStrings.APP_REQUEST_FAILED);
}
