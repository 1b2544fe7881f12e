import { getAccounts } from '@/core/actions/accounts';
import { setAnalyticsFilters, setPostFilters } from '@/core/actions/filters';
import { getLabels } from '@/core/actions/labels';
import {
  deletePost,
  getPost,
  getPosts,
  getPostsByDate,
  getRecyclePredictionsPostsByDate,
  getScheduledPosts,
  postNow,
  postsSelectAccount,
  postsSelectedLabelsChange,
  postsSetShouldRefreshPost,
  reschedulePost,
  updateDraftState,
  updatePostList,
} from '@/core/actions/posts';
import { exchange, launchSignedIn, pass, switchWorkspace, type TestApp } from '@/core/testing';
import type { Account, Post } from '@/foundation/records';
import { analyticsFilters } from '@/foundation/tables/analyticsFilters';
import { defaultPostsFilters } from '@/foundation/tables/postFilters';

const march = { from: '2026-03-01', to: '2026-03-31' };
const post = (id: number, more?: Partial<Post>) => ({ id, state: 'draft', ...more }) as Post;

let app: TestApp;
const slice = () => app.state().posts;
const ids = () => slice().posts?.posts.map(({ id }) => id);
const page = (index: number, postIds: number[], total: number) =>
  exchange(app, app.dispatch(getPosts({ state: 'draft', page: index })), { posts: postIds.map(id => post(id)), total });

beforeEach(async () => {
  app = await launchSignedIn();
});

test('joins pages without doubles, and keeps the total true while posts change and go', async () => {
  await page(0, [1, 2], 9);
  await page(1, [2, 3, 4], 9);
  await exchange(app, app.dispatch(reschedulePost(3, 'soon')), post(3, { scheduled_at: 'soon' }));
  expect(slice().posts).toMatchObject({ posts: [{ id: 1 }, { id: 2 }, { scheduled_at: 'soon' }, { id: 4 }], total: 9 });

  await exchange(app, app.dispatch(deletePost(2)), { deleted_ids: ['2', 77] });
  await exchange(app, app.dispatch(updateDraftState(4, 'scheduled')), post(4, { state: 'scheduled' }));
  expect([ids(), slice().posts?.total]).toEqual([[1, 3], 7]);
  expect(slice().shouldRefreshPost).toMatchObject({ id: 4, state: 'scheduled' });

  await page(0, [5], 1);
  expect(ids()).toEqual([5]);
});

test('a post that gets another time takes its place among the days of a range', async () => {
  const on = (id: number, day: number) => post(id, { scheduled_at: `2026-03-${day}T10:00:00Z` });
  await exchange(app, app.dispatch(getPostsByDate(march)), { posts: [on(1, 10), on(2, 15), on(3, 20)] });
  app.dispatch(postsSetShouldRefreshPost(on(3, 11)));
  expect(ids()).toEqual([1, 3, 2]);
  app.dispatch(updatePostList(on(1, 30)));
  expect(ids()).toEqual([3, 2, 1]);
});

test('a post that has left the state of a range leaves the range', async () => {
  const failed = [1, 2].map(id => post(id, { state: 'failed' }));
  await exchange(app, app.dispatch(getPostsByDate({ ...march, state: 'failed' })), { posts: failed });
  app.dispatch(postsSetShouldRefreshPost(post(1, { state: 'published' })));
  expect(ids()).toEqual([2]);
});

test('the runs of a recycling post go with it', async () => {
  const runs = ['monday', 'friday'].map(scheduled_at => post(1, { recycling: true, scheduled_at }));
  await exchange(app, app.dispatch(getRecyclePredictionsPostsByDate(march)), { posts: runs });
  await exchange(app, app.dispatch(deletePost(1)), { deleted_ids: [1] });
  expect(slice().predictions?.posts).toEqual([]);
});

test('an edited post joins only a list of its state and account: the loaded one, or else the scheduled posts', async () => {
  const scheduled = (id: number, text?: string) => post(id, { state: 'scheduled', text });
  app.dispatch(updatePostList(scheduled(1)));
  expect([slice().posts, slice().shouldRefreshPost]).toEqual([undefined, scheduled(1)]);

  await exchange(app, app.dispatch(getScheduledPosts()), { posts: [scheduled(1)], total: 1 });
  for (const edited of [scheduled(2), post(3), scheduled(1, 'New')]) app.dispatch(updatePostList(edited));
  expect(slice().posts?.posts).toEqual([scheduled(1, 'New'), scheduled(2)]);
  expect(slice().scheduledPosts?.posts).toEqual([scheduled(1)]);

  await page(0, [4, 5], 3);
  for (const edited of [scheduled(1), post(7)]) app.dispatch(updatePostList(edited));
  expect([ids(), slice().posts?.total]).toEqual([[4, 5, 7], 4]);

  app.dispatch(postsSelectAccount({ id: 9 } as Account));
  for (const edited of [post(8, { account_id: 1 }), post(6, { account_id: 9 })]) app.dispatch(updatePostList(edited));
  expect(ids()).toEqual([4, 5, 7, 6]);
});

test.each([{ query: 'fjord' }, { postType: 'poll' }, { memberId: 3 }, { labelIds: [2] }] as const)(
  'an edited post joins no list that is narrowed by %j: only the service knows whether it fits',
  async filter => {
    await exchange(app, app.dispatch(getPosts({ state: 'draft', page: 0, ...filter })), { posts: [post(1)], total: 1 });
    for (const edited of [post(2), post(1, { text: 'New' })]) app.dispatch(updatePostList(edited));
    expect(slice().posts).toMatchObject({ posts: [{ id: 1, text: 'New' }], total: 1 });
  },
);

test('a post that is not there when it is asked for leaves all lists, and any other failure leaves it there', async () => {
  const list = { posts: [post(1), post(2)], total: 2 };
  await exchange(app, app.dispatch(getPostsByDate(march)), list);
  await exchange(app, app.dispatch(getScheduledPosts()), list);
  await exchange(app, app.dispatch(getRecyclePredictionsPostsByDate(march)), list);
  await exchange(app, app.dispatch(getPost(1)), {}, { status: 500 });
  await exchange(app, app.dispatch(getPost('2')), {}, { status: 404 });
  for (const held of [slice().posts, slice().scheduledPosts, slice().predictions])
    expect(held?.posts).toMatchObject([{ id: 1 }]);
});

test.each([
  [{ status: 'complete', payload: [{ post: post(1, { state: 'published' }) }] }, false, 'published'],
  [{ status: 'complete', payload: [{ post: post(1, { state: 'failed' }), failure: 'Locked' }] }, 'Locked', 'failed'],
  [{ status: 'complete', payload: [] }, false, 'draft'],
  [{ status: 'failed', data: { errors: ['Too long'] } }, 'Too long', 'draft'],
  [{ status: 'failed' }, expect.stringMatching(/\w/), 'draft'],
])('publishing at once ends with %j', async (job, failures, state) => {
  await exchange(app, app.dispatch(getPostsByDate(march)), { posts: [post(1)], total: 1 });
  void app.dispatch(postNow(1));
  await (await app.service.next()).answer({ job_id: 5 });
  await pass(3000);
  await (await app.service.next()).answer(job);
  expect(slice()).toMatchObject({ failures, postNowLoading: false, posts: { posts: [{ state }] } });
});

test('accounts and labels that are gone leave the selection', async () => {
  const accounts = [1, 2, 3].map(id => ({ id }) as Account);
  for (const account of [...accounts, ...accounts.slice(0, 1)]) app.dispatch(postsSelectAccount(account));
  const before = slice().selectedAccounts;
  await exchange(app, app.dispatch(getAccounts()), accounts);
  expect(slice().selectedAccounts).toBe(before);
  await exchange(app, app.dispatch(getAccounts()), accounts.slice(0, 2));
  expect(slice().selectedAccounts).toEqual([{ id: 2 }]);

  app.dispatch(postsSelectedLabelsChange([7, 8]));
  const chosen = slice().selectedLabels;
  const labels = [7, 8].map(id => ({ id, name: 'A', color: '#000000' }));
  await exchange(app, app.dispatch(getLabels()), { data: labels });
  expect(slice().selectedLabels).toBe(chosen);
  await exchange(app, app.dispatch(getLabels()), { data: labels.slice(1) });
  expect(slice().selectedLabels).toEqual([8]);
});

test('the filters let go of a member with the workspace', async () => {
  app.dispatch(setPostFilters({ ...defaultPostsFilters, member_id: { key: 2, text: 'Ada' } }));
  app.dispatch(setAnalyticsFilters({ ...analyticsFilters, members: [{ name: 'Ada', state: 2, selected: true }] }));
  await switchWorkspace(app, 6);
  expect(app.state().filters).toEqual({ postFilters: defaultPostsFilters, analyticsFilters });
});
