import { requestStoreReview } from '@/device/storeReview';
import { device, playPlatform } from '@/device/testing';
import { rateApp } from './rateApp';

jest.mock('@/device/storeReview', () => ({ requestStoreReview: jest.fn() }));

const review = jest.mocked(requestStoreReview);
const opened = () => device.opened.map(({ url }) => url);

beforeEach(() => review.mockReset());

test('only the first press asks for the review sheet, even if that never answers', async () => {
  playPlatform('ios');
  review.mockReturnValue(new Promise(() => {}));
  await rateApp();
  expect(opened()).toEqual([]);

  await rateApp();
  expect(review).toHaveBeenCalledTimes(1);
  expect(opened()).toEqual([expect.stringMatching(/\/site\?action=write-review$/)]);
});

test('without a review sheet the store opens, and the sheet is not asked for again', async () => {
  review.mockRejectedValue(new Error('No sheet'));
  await rateApp();
  expect(opened()).toEqual([expect.stringMatching(/^https:\/\/play\.google\.com\/.*com\.example\.kavori$/)]);

  await rateApp();
  expect(review).toHaveBeenCalledTimes(1);
});
