import { requestStoreReview } from '@/device/storeReview';
import { handleRating } from './handleRating';

jest.mock('@/device/storeReview', () => ({ requestStoreReview: jest.fn() }));

afterEach(() => jest.restoreAllMocks());

test('asks by chance, again after a failure, and never after it has asked', async () => {
  const review = jest.mocked(requestStoreReview).mockRejectedValueOnce(new Error('No sheet')).mockResolvedValue();
  const requestsAfter = async (chance: number) => {
    jest.spyOn(Math, 'random').mockReturnValue(chance);
    await handleRating();
    return review.mock.calls.length;
  };
  const counts = [];
  for (const chance of [0.39, 0.6, 0.4, 0.59, 0.5]) counts.push(await requestsAfter(chance));
  expect(counts).toEqual([0, 0, 1, 2, 2]);
});
