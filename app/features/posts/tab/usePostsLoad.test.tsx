import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { postsSelectAccount, postsSelectedLabelsChange } from '@/core/actions/posts';
import { deleteScheduledPosts } from '@/core/actions/socialAccountSettings';
import { launchSignedIn, pass } from '@/core/testing';
import { postsListUpdated, toggleEditedSuccess } from '@/features/composer-state';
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
  ['all', 'scheduled', dated, ['scheduled']],
  ['scheduled', 'scheduled', dated, ['scheduled']],
  ['published', 'scheduled', [], ['scheduled']],
  ['draft', 'draft', undated, null],
  ['draft', 'scheduled', [], ['scheduled']],
] as const)('showing %s, a post that the composer has made %s loads %j', async (group, state, loads, marker) => {
  const tab = await openTab({ filter: filterOf(group) });
  tab.dispatch(postsListUpdated([state]));
  expect(await tab.askedWithin(400)).toEqual(loads);
  expect(tab.state().newPost.needToUpdatePostListForState).toEqual(marker);
});

test("an edit loads the labels, and the deletion of an account's scheduled posts everything", async () => {
  const tab = await openTab();
  tab.dispatch(toggleEditedSuccess(true));
  expect(await tab.askedWithin()).toEqual(['labels/post']);

  tab.dispatch(deleteScheduledPosts(1, 1));
  await tab.askedWithin();
  expect(tab.state().socialAccountSettings.deletedAllScheduledPosts).toBe(false);
  expect(await tab.askedWithin(400)).toEqual(dated);
});
