import type { Provider } from '../records';
import { getCorrectDuration } from './composerOptions';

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
