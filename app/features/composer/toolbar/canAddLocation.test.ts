import { currentBanner, hideBanner } from '@/foundation/banners';
import { translate } from '@/i18n';
import { canAddLocation } from './canAddLocation';

afterEach(hideBanner);

test('one network that takes a place is enough', () => {
  expect(canAddLocation(['twitter', 'instagram'], translate)).toBe(true);
  expect(currentBanner.get()).toBeUndefined();
});

test('without one, a banner names those that would', () => {
  expect(canAddLocation(['twitter', 'linkedin'], translate)).toBe(false);
  expect(currentBanner.get()?.message).toBe('Locations are enabled only for Facebook, Instagram, Threads');
});
