import { aiShuffleMedia } from './aiSamples';

test('each call brings all forty samples, in another order', () => {
  const ids = () => aiShuffleMedia().map(({ id }) => id);
  expect(ids().sort((a, b) => a - b)).toEqual(Array.from({ length: 40 }, (_, index) => index + 1));
  expect(ids()).not.toEqual(ids());
});
