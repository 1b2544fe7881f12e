import { getAsyncStorageData, setAsyncStorageData } from '@/core/storage';
import { requestStoreReview } from '@/device/storeReview';
import { HAS_REVIEWED } from '@/foundation/tables/storageKeys';

const canShowReviewModal = () => Math.floor(Math.random() * 5) + 1 === 3;

/** Asks for a store review after one result in five. No system tells whether one was written, so asking once is all. */
export async function handleRating() {
  if ((await getAsyncStorageData(HAS_REVIEWED)) || !canShowReviewModal()) return;
  await requestStoreReview().then(
    () => setAsyncStorageData(HAS_REVIEWED, true),
    () => {},
  );
}
