import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { reauthorizeAccount } from '@/core/actions/accounts';
import {
  destroyPost,
  postsListUpdated,
  postsSelectAccount,
  postsSelectedLabelsChange,
  reschedulePost,
  updateDraftState,
} from '@/core/actions/posts';
import { deleteScheduledPosts } from '@/core/actions/socialAccountSettings';
import { followOthers } from '@/core/actions/workspaceLoads';
import { launchSignedIn, pass } from '@/core/testing';
import { toggleEditedSuccess } from '@/features/composer-state';
import type { Account } from '@/foundation/records';
import { defaultPostsFilters, postStateFilters } from '@/foundation/tables/postFilters';
import { TimeProvider } from '@/foundation/time';
import { calendarMode } from '../calendar/dates';
import { usePostsLoad } from './usePostsLoad';

type Shown = Parameters<typeof usePostsLoad>[0];

const dated = ['posts', 'labels/post', 'posts/recycle_predictions'];
const undated = ['posts', 'labels/post'];
const account = (id: number) => ({ id }) as Account;
const filterOf = (group: keyof typeof postStateFilters) => ({
  ...defaultPostsFilters,
  state: postStateFilters[group][0],
});

async function openTab(first: Partial<Shown> = {}) {
  const app = await launchSignedIn();
  const choice = { mode: calendarMode.monthly, loadsAtOnce: false };
  let shown: Shown = { filter: defaultPostsFilters, date: Date.parse('2026-03-11'), searchText: '', choice, ...first };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>
      <TimeProvider timeZone="Europe/Berlin" language="en" weekStartsOnMonday>
        {children}
      </TimeProvider>
    </Provider>
  );
  const hook = renderHook(usePostsLoad, { wrapper, initialProps: { ...shown, choice: undefined } as Shown });
  const lines: string[] = [];

  /** Lets time pass, answers what was asked, and names it. */
  async function askedWithin(milliseconds = 0) {
    await act(() => pass(milliseconds));
    const asked = await act(() => app.service.untaken());
    for (const _line of asked) await act(async () => (await app.service.next()).answer({ posts: [], data: [] }));
    lines.push(...asked);
    return asked.map(line => /v1\/([^?]+)/.exec(line)?.[1]);
  }
  const show = (change: Partial<Shown>) => hook.rerender((shown = { ...shown, ...change }));
  const dispatch = (action: { type: string }) => act(() => void app.dispatch(action));

  expect(await askedWithin(1000)).toEqual([]);
  show({});
  await askedWithin(400);
  return { ...app, hook, lines, askedWithin, show, dispatch };
}

test('a burst of typing costs one load, and until its answer the old posts count for nothing', async () => {
  const tab = await openTab();
  expect(tab.hook.result.current).toMatchObject({ paging: { loading: null }, hasPredictions: true });

  for (const searchText of ['f', 'fj', 'fjord']) {
    tab.show({ searchText });
    expect(await tab.askedWithin(399)).toEqual([]);
    expect(tab.hook.result.current).toMatchObject({ paging: { loading: 'first' }, hasPredictions: false });
  }
  expect(await tab.askedWithin(1)).toEqual(dated);
  expect(tab.lines.slice(-3).every(line => line.includes('query=fjord'))).toBe(true);

  tab.show({ searchText: '' });
  tab.hook.unmount();
  expect(await tab.askedWithin(400)).toEqual([]);
});

test('accounts load at once and again, labels only at once, and timeslots for exactly one account', async () => {
  const tab = await openTab();
  tab.dispatch(postsSelectAccount(account(1)));
  expect([await tab.askedWithin(), await tab.askedWithin(400)]).toEqual(Array(2).fill([...dated, 'timeslots']));
  tab.dispatch(postsSelectAccount(account(2)));
  expect([await tab.askedWithin(), await tab.askedWithin(400)]).toEqual([dated, dated]);
  tab.dispatch(postsSelectedLabelsChange([5]));
  expect([await tab.askedWithin(), await tab.askedWithin(400)]).toEqual([dated, []]);
  tab.show({ choice: { mode: calendarMode.daily, loadsAtOnce: true } });
  expect([await tab.askedWithin(), await tab.askedWithin(400)]).toEqual([dated, dated]);
});

test.each([
  ['all', dated],
  ['published', dated],
  ['draft', undated],
] as const)('showing %s, each new post loads %j once, and nothing shows it', async (group, loads) => {
  const tab = await openTab({ filter: filterOf(group) });
  for (const state of ['scheduled', 'scheduled'] as const) {
    tab.dispatch(postsListUpdated([state]));
    expect(tab.hook.result.current.paging.loading).toBeNull();
    expect(tab.state().posts.postsLoading).toBe(false);
    expect(await tab.askedWithin(400)).toEqual(loads);
  }
});

test.each([
  ['another time', reschedulePost(1, '2026-03-20T10:00:00Z'), { id: 1, state: 'scheduled' }],
  ['another state', updateDraftState(1, 'draft'), { id: 1, state: 'draft' }],
  ['a deletion on its network', destroyPost(1), { post: { id: 1, state: 'published_deleted' } }],
  ['the access that it waited for', reauthorizeAccount({ accountId: 2, provider: 'facebook', type: 'fb_page' }), {}],
])('a post that has got %s elsewhere renews the list, which may lack it', async (_what, change, answer) => {
  const tab = await openTab();
  tab.dispatch(change);
  await act(async () => (await tab.service.next()).answer(answer));
  expect(await tab.askedWithin()).toEqual(dated);
});

test('the next morning the list is renewed in its place', async () => {
  const tab = await openTab();
  await act(() => pass(24 * 3_600_000));
  expect(await tab.askedWithin()).toEqual(dated);
});

test("each edit loads the labels, and a list that is filtered; an account's deletions load all", async () => {
  const tab = await openTab();
  const edit = () => {
    tab.dispatch(toggleEditedSuccess(true));
    return tab.askedWithin();
  };
  expect([await edit(), await edit()]).toEqual([['labels/post'], ['labels/post']]);

  const changes: Partial<Shown>[] = [
    { searchText: 'fjord' },
    { searchText: '', filter: { ...defaultPostsFilters, postType: { ...defaultPostsFilters.postType, key: 'poll' } } },
    { filter: { ...defaultPostsFilters, member_id: { text: 'Ada', key: 3 } } },
    { filter: filterOf('published') },
  ];
  for (const change of changes) {
    tab.show(change);
    await tab.askedWithin(400);
    expect(await edit()).toEqual(dated);
  }
  tab.show({ filter: defaultPostsFilters });
  tab.dispatch(postsSelectedLabelsChange([5]));
  await tab.askedWithin(400);
  expect(await edit()).toEqual(dated);

  tab.dispatch(deleteScheduledPosts(1, 1));
  await tab.askedWithin();
  expect(tab.state().socialAccountSettings.deletedAllScheduledPosts).toBe(false);
  expect(await tab.askedWithin(400)).toEqual(dated);
});

test('the posts are renewed when the user is back after a while: some have gone out since', async () => {
  const tab = await openTab();
  const comeBack = followOthers(tab.store.dispatch);
  act(() => void comeBack());
  expect(await tab.askedWithin()).not.toContain('posts');

  await tab.askedWithin(30_000);
  act(() => void comeBack());
  expect(await tab.askedWithin()).toEqual(expect.arrayContaining(dated));
  expect(tab.hook.result.current.paging.loading).toBeNull();
});
