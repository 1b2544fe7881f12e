import { getAsyncStorageData, setAsyncStorageData } from '@/core/storage';
import { platformName } from '@/device/platform';
import { requestStoreReview } from '@/device/storeReview';
import { showError } from '@/foundation/banners';
import { storeLinks } from '@/foundation/config';
import { HAS_REVIEWED } from '@/foundation/tables/storageKeys';
import { openAppLink } from '@/foundation/utils/browser';
import { AppStrings, translate } from '@/i18n';

const reviewPages = {
  ios: `${storeLinks.ios}${storeLinks.ios.includes('?') ? '&' : '?'}action=write-review`,
  android: storeLinks.android,
};

const openStorePage = () =>
  openAppLink(reviewPages[platformName]).catch(() => showError(translate(AppStrings.APP_REQUEST_FAILED)));

/** The systems show their review sheet rarely and never say whether they did, so only the first press asks for it. */
export async function rateApp() {
  if (await getAsyncStorageData(HAS_REVIEWED)) return openStorePage();
  requestStoreReview().catch(openStorePage);
  await setAsyncStorageData(HAS_REVIEWED, true);
}
