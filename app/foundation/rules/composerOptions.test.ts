import { translate } from '@/i18n';
import type { Provider } from '../records';
import { currentBanner, hideBanner } from '../banners';
import { canAddLocation, getCorrectDuration } from './composerOptions';

afterEach(hideBanner);

test('one network that takes a place is enough', () => {
  expect(canAddLocation(['twitter', 'instagram'], translate)).toBe(true);
  expect(currentBanner.get()).toBeUndefined();
});

test('without one, a banner names those that would', () => {
  expect(canAddLocation(['twitter', 'linkedin'], translate)).toBe(false);
  expect(currentBanner.get()?.message).toBe('Locations are enabled only for Facebook, Instagram, Threads');
});

test.each<[Provider, string | number | undefined, string]>([
  ['linkedin', '14', '14'],
  ['twitter', '14', '1'],
  ['mastodon', 3, '3'],
  ['threads', '7', '7'],
  ['threads', '2', '1'],
  ['default', undefined, '1'],
])('a %s poll of %j days runs %j', (provider, asked, given) => {
  expect(getCorrectDuration(provider, asked)).toBe(given);
});
