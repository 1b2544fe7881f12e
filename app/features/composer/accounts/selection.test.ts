import { getAccounts } from '@/core/actions/accounts';
import { exchange } from '@/core/testing';
import type { AccountGroup } from '@/foundation/records';
import { discardPost } from '../leaving/discard';
import { clearAll, selectAll, selectGroup, selectOnlyAccount } from './selection';
import { account, composerWith, shown } from '../testing';

test('a tap refuses what cannot be posted to, and syncs only the networks that need it', async () => {
  const app = await composerWith(
    account(1, 'wordpress_basic'),
    account(2, 'facebook', { permissions: undefined }),
    account(3, 'facebook'),
    account(4, 'twitter'),
  );
  app.tap(0);
  expect(shown()).toMatch('WordPress');
  app.tap(1);
  expect(shown()).toMatch('Reauthentication required');
  app.tap(2);
  app.tap(3);
  expect(app.selected()).toEqual([3, 4]);
  expect(await app.service.untaken()).toEqual(['PUT /api/v1/accounts/twitter/4/sync_info']);
});

test('a chosen account can be taken off the post when it has lost its access since, or is gone', async () => {
  const [page, site, other] = [account(1, 'facebook'), account(2, 'threads'), account(3, 'bluesky')];
  const app = await composerWith(page, site, other);
  for (const index of [0, 1, 2]) app.tap(index);
  await exchange(app, app.dispatch(getAccounts(true)), [{ ...page, permissions: undefined }, other]);
  expect(app.selected()).toEqual([1, 2, 3]);
  app.tap(0);
  app.tap(2);
  expect(app.selected()).toEqual([3]);
});

test('the only account is selected, and stays so when another picker shows', async () => {
  const app = await composerWith(account(1, 'facebook'));
  app.dispatch(selectOnlyAccount());
  app.dispatch(selectOnlyAccount());
  expect(app.selected()).toEqual([1]);
});

test.each([
  ['toggles, whatever WordPress does', [account(2, 'wordpress_oauth'), account(3, 'threads')], [1, 3], []],
  ['swaps the accounts of a network that takes one', [account(2, 'tiktok'), account(3, 'tiktok')], [1, 2], [1, 3]],
  ['never unselects beside a refused account', [account(2, 'threads', { permissions: undefined })], [1], [1]],
])('"Select All" %s', async (_name, others, first, second) => {
  const app = await composerWith(account(1, 'facebook'), ...others);
  app.dispatch(selectAll());
  expect(app.selected()).toEqual(first);
  app.dispatch(selectAll());
  expect(app.selected()).toEqual(second);
});

test('hundreds of accounts are selected, and unselected, in one step', async () => {
  const networks = ['facebook', 'threads', 'bluesky'] as const;
  const app = await composerWith(...Array.from({ length: 300 }, (_, id) => account(id, networks[id % 3]!)));
  let steps = 0;
  app.store.subscribe(() => steps++);
  for (const count of [300, 0]) {
    app.dispatch(selectAll());
    expect(app.selected()).toHaveLength(count);
    expect(app.state().newPost.selectedProviders).toEqual(count > 0 ? networks : []);
  }
  expect(steps).toBeLessThan(10);
});

test('a group replaces the selection and brings its wait, or none, for this post alone', async () => {
  const app = await composerWith(account(1, 'facebook'), account(2, 'threads'), account(3, 'bluesky'));
  const group = { id: 9, name: 'Short', accounts: ['3', 2, 2, 77] } as AccountGroup;
  app.tap(0);
  app.dispatch(selectGroup({ ...group, delay: { duration: 5, unit: 'Hour' } }));
  expect(app.selected()).toEqual([3, 2]);
  expect(app.state().newPost).toMatchObject({ hasDelay: true, delay: { duration: 5, unit: 'Hour' } });
  app.dispatch(discardPost());
  expect(app.state()).toMatchObject({
    newPost: { hasDelay: false, delay: { duration: 0 } },
    groups: { selectedGroup: null },
  });

  app.dispatch(selectGroup(group));
  expect(app.state().newPost).toMatchObject({ hasDelay: false, delay: { duration: 0, unit: 'Minute' } });
  expect(app.state().groups.selectedGroup).toEqual(group);
  app.dispatch(clearAll());
  expect([app.selected(), app.state().groups.selectedGroup]).toEqual([[], null]);
});
