import { showError } from '@/foundation/banners';
import { openUrl } from '@/foundation/utils/browser';
import { AppStrings, translate } from '@/i18n';

export function openLink(address: string): void {
  openUrl(address).catch(() => showError(translate(AppStrings.APP_REQUEST_FAILED)));
}
