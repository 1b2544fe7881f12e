import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { deletePost } from '@/core/actions/posts';
import { launchSignedIn, type PlayedCall } from '@/core/testing';
import { currentBanner } from '@/foundation/banners';
import type { Question } from './question';
import { useAnswer } from './useAnswer';

const drafts: Question = { state: 'draft', accountIds: [] };
const march: Question = { state: '', accountIds: [], range: { from: '2026-03-01', to: '2026-03-31' } };
const april: Question = { ...march, range: { from: '2026-04-01', to: '2026-04-30' } };

let total: number;
beforeEach(() => void (total = 5));

async function openTab(first: Question) {
  const { service, store, state } = await launchSignedIn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(useAnswer, { wrapper, initialProps: first });
  const heldIds = () => state().posts.posts?.posts.map(({ id }) => id);
  const untaken = () => act(() => service.untaken());
  const next = () => act(() => service.next());
  const reply = (call: PlayedCall, ...answer: Parameters<PlayedCall['answer']>) => act(() => call.answer(...answer));
  const begin = (load: () => unknown) => act(async () => void load());

  /** Takes all calls, and answers those for posts with these ones. Gives the ids that the slice holds then. */
  async function answer(...ids: number[]) {
    for (const line of await untaken()) {
      const isForPosts = line.includes('/posts?');
      const posts = isForPosts ? ids.map(id => ({ id, state: 'draft' })) : [];
      await reply(await next(), line.includes('labels') ? [] : { posts, total });
    }
    return heldIds();
  }
  /** Gives the open call for posts, and answers all others. */
  async function takePosts() {
    const posts = await next();
    expect(posts.line).toContain('/posts?');
    await answer();
    return posts;
  }

  const tab = {
    heldIds,
    untaken,
    next,
    reply,
    answer,
    takePosts,
    follow: rerender,
    now: () => result.current,
    paging: () => result.current.paging,
    reload: () => begin(() => result.current.paging.reload()),
    renew: () => begin(() => result.current.renew()),
    more: () => begin(() => result.current.paging.more()),
    dispatch: (action: Parameters<typeof store.dispatch>[0]) => begin(() => store.dispatch(action)),
  };
  await tab.reload();
  return tab;
}

/** The drafts 1 to 4 of 5, on two pages. */
async function openDrafts() {
  const tab = await openTab(drafts);
  expect(await tab.answer(1, 2)).toEqual([1, 2]);
  await tab.more();
  expect(await tab.answer(3, 4)).toEqual([1, 2, 3, 4]);
  return tab;
}

const isReadyForMore = { hasMore: true, loading: null, failed: null };

test('until a question is answered, the posts of the former one count for nothing', async () => {
  const tab = await openTab(march);
  expect(tab.paging().loading).toBe('first');
  await tab.answer(1);
  expect(tab.now()).toMatchObject({ paging: { loading: null, hasMore: false }, hasPredictions: true });

  tab.follow(april);
  expect(tab.now()).toMatchObject({ paging: { loading: 'first' }, hasPredictions: false });
  await tab.renew();
  expect(await tab.untaken()).toEqual([]);
  tab.follow(march);
  expect(tab.paging().loading).toBeNull();

  tab.follow(april);
  await tab.reload();
  const [posts, labels, predictions] = [await tab.next(), await tab.next(), await tab.next()];
  await tab.reply(posts, { posts: [], total: 0 });
  expect(tab.now()).toMatchObject({ paging: { loading: null }, hasPredictions: false });
  await tab.reply(predictions, { posts: [] });
  expect(tab.now()).toMatchObject({ hasPredictions: true });
  await tab.reply(labels, []);
});

test('a renewal brings the first page anew, and leaves what the reader has loaded behind it', async () => {
  const tab = await openDrafts();
  await tab.renew();
  expect(tab.paging().loading).toBeNull();
  total = 6;
  expect(await tab.answer(9, 1)).toEqual([9, 1, 2, 3, 4]);
});

test.each([
  ['the first page', [2, 3], [2, 3, 4]],
  ['a later page', [1, 2], [1, 2]],
])('after a colleague has deleted a draft of %s, the list still comes to its end', async (_page, first, held) => {
  const tab = await openDrafts();
  await tab.renew();
  total = 4;
  expect(await tab.answer(...first)).toEqual(held);
  await tab.more();
  expect((await tab.next()).line).toContain('page=1');
});

test('while a further page is awaited, a renewal begins the list anew', async () => {
  const tab = await openDrafts();
  await tab.more();
  await tab.next();
  await tab.renew();
  expect(await tab.answer(9, 1)).toEqual([9, 1]);
  expect(tab.paging()).toMatchObject(isReadyForMore);
});

test('a reload ends a renewal that gets no answer', async () => {
  const tab = await openDrafts();
  await tab.renew();
  await tab.takePosts();
  await tab.reload();
  expect(await tab.answer(9, 1)).toEqual([9, 1]);
  expect(tab.paging()).toMatchObject(isReadyForMore);
});

test('a renewal that fails says nothing and keeps the posts', async () => {
  const tab = await openDrafts();
  await tab.renew();
  await tab.reply(await tab.takePosts(), { errors: ['Not now'] }, { status: 500 });
  expect(tab.heldIds()).toEqual([1, 2, 3, 4]);
  expect(tab.paging()).toMatchObject(isReadyForMore);
  expect(currentBanner.get()).toBeUndefined();
});

test('without a first page, a renewal is a load that the user sees', async () => {
  const tab = await openTab(drafts);
  const tooEarly = await tab.takePosts();
  await tab.renew();
  const refused = await tab.takePosts();
  await tab.reply(tooEarly, { posts: [], total: 0 });
  expect(tab.paging().loading).toBe('first');
  await tab.reply(refused, { errors: ['Not now'] }, { status: 500 });
  expect(tab.paging()).toMatchObject({ loading: null, failed: 'first', error: 'Not now' });

  await tab.renew();
  expect(tab.paging().loading).toBe('first');
  expect(await tab.answer(1, 2)).toEqual([1, 2]);
});

test('after a deletion, the page is loaded again onto which the next posts have moved', async () => {
  const tab = await openDrafts();
  await tab.dispatch(deletePost(2));
  await tab.reply(await tab.next(), { deleted_ids: [2] });
  await tab.more();
  expect((await tab.next()).line).toContain('page=1');
});
