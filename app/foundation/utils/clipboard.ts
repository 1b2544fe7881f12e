import { copyToClipboard } from '@/device/clipboard';
import { AppStrings, translate, type TextKey } from '@/i18n';
import { showError, showSuccess } from '../banners';

/** Says that the text was copied only if it was: a browser may forbid it. */
export async function copyWithBanner(text: string, success: TextKey | { text: string }) {
  if (await copyToClipboard(text)) showSuccess(typeof success === 'string' ? translate(success) : success.text);
  else showError(translate(AppStrings.APP_REQUEST_FAILED));
}
