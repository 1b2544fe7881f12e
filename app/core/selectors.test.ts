import { rootReducer } from '@/shell/root/rootReducer';
import type { RootState } from './hooks';
import { getCompetitorsPostsSelector, getPostsSelector, getSelectedAccounts } from './selectors';

const stateWith = (slices: object) => ({ ...rootReducer(undefined, { type: 'start' }), ...slices }) as RootState;

const account = { id: 1, name: 'Own' };
const competitor = { id: 1, name: 'Rival' };
const page = { total: 9, posts: [{ account_id: 1 }, { account_id: '1' }, { account_id: 2 }] };
const state = stateWith({
  accounts: { accounts: [account] },
  posts: { posts: page },
  analytics: { homeCompetitors: [competitor], homeCompetitorPosts: page },
});

test('a post is joined to the account with exactly its id', () => {
  expect(getPostsSelector(state)).toEqual({
    total: 9,
    posts: [{ account_id: 1, account }, { account_id: '1' }, { account_id: 2 }],
  });
  expect(getCompetitorsPostsSelector(state).posts?.[0]?.account).toBe(competitor);
  expect(getPostsSelector(stateWith({}))).toEqual({ posts: undefined });
});

test('a change elsewhere gives the very same result', () => {
  expect(getPostsSelector({ ...state, posts: { ...state.posts, postsLoading: true } })).toBe(getPostsSelector(state));
});

test('the accounts inside a group are marked, not the group', () => {
  expect(getSelectedAccounts([{ id: 1 }, { id: 2, accounts: [{ id: 2 }, { id: 3 }] }], [{ id: 2 }])).toEqual([
    { id: 1, selected: false },
    {
      id: 2,
      accounts: [
        { id: 2, selected: true },
        { id: 3, selected: false },
      ],
    },
  ]);
});
