import type { NewPostState } from '@/features/composer-state';
import { makeTime } from '@/foundation/time';
import { autoScheduledPost } from './autoSchedule';

const time = makeTime({ timeZone: 'Europe/Berlin', language: 'en' });
const version = (url?: string) => ({ type: 'link', link: url ? { url } : undefined });

test.each([
  ['common', 'common'],
  [undefined, 'own'],
])('with the common link %s, a network gets the link %s', (common, expected) => {
  const customizations = { default: version(common), facebook: version('own') };
  const post = { customizations, selectedAccounts: [{ provider: 'facebook' }] } as NewPostState;
  expect(autoScheduledPost(post, [], { topEnabled: false }, time).networks.facebook?.link?.url).toBe(expected);
  expect(post.customizations.facebook?.link?.url).toBe('own');
});
