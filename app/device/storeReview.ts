import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Fails where there is no review sheet, as in the browser. No system tells whether the user has rated. */
export async function requestStoreReview() {
  if (!(await isAvailableAsync())) throw new Error('This device has no review sheet.');
  await requestReview();
}
