import type { Account } from '@/foundation/records';
import { groupAll } from './groupAll';

test('sections follow the first account of each network, and both kinds of WordPress share one', () => {
  const providers = ['facebook', 'wordpress_oauth', 'twitter', 'wordpress_basic', 'facebook'];
  const sections = groupAll(providers.map((provider, id) => ({ id, provider }) as Account));
  expect(sections.map(({ provider, data }) => [provider, data.map(({ id }) => id)])).toEqual([
    ['facebook', [0, 4]],
    ['wordpress_basic', [1, 3]],
    ['twitter', [2]],
  ]);
});
