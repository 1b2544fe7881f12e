import { deletePost } from '@/core/actions/posts';
import { launchSignedIn } from '@/core/testing';
import { currentBanner } from '@/foundation/banners';
import { postsLoader } from './postsLoader';
import type { Question } from './question';

const drafts: Question = { state: 'draft', accountIds: [] };
const march: Question = { state: '', accountIds: [], range: { from: '2026-03-01', to: '2026-03-31' } };
const april: Question = { ...march, range: { from: '2026-04-01', to: '2026-04-30' } };

const TOTAL = 5;

async function openTab(first: Question) {
  const app = await launchSignedIn();
  const { service, state } = app;
  const loader = postsLoader(app.store);
  loader.start();
  let shown = first;

  const follow = (question: Question) => loader.follow((shown = question));
  const answerNow = () => loader.answerTo(shown);
  const paging = () => answerNow().paging;
  const heldIds = () => state().posts.posts?.posts.map(({ id }) => id);

  /** Takes all calls, and answers those for posts with these ones. Gives the ids that the slice holds then. */
  async function answer(...ids: number[]) {
    for (const line of await service.untaken()) {
      const isForPosts = line.includes('/posts?');
      const posts = isForPosts ? ids.map(id => ({ id, state: 'draft' })) : [];
      await (await service.next()).answer(line.includes('labels') ? [] : { posts, total: TOTAL });
    }
    return heldIds();
  }
  /** Gives the open call for posts, and answers all others. */
  async function takePosts() {
    const posts = await service.next();
    expect(posts.line).toContain('/posts?');
    await answer();
    return posts;
  }

  follow(first);
  void loader.reload();
  return { ...app, ...loader, follow, answerNow, paging, heldIds, answer, takePosts };
}

/** The drafts 1 to 4 of 5, on two pages. */
async function openDrafts() {
  const tab = await openTab(drafts);
  expect(await tab.answer(1, 2)).toEqual([1, 2]);
  void tab.paging().more();
  expect(await tab.answer(3, 4)).toEqual([1, 2, 3, 4]);
  return tab;
}

const isReadyForMore = { hasMore: true, loading: null, failed: null };

test('until a question is answered, the posts of the former one count for nothing', async () => {
  const tab = await openTab(march);
  expect(tab.paging().loading).toBe('first');
  await tab.answer(1);
  expect(tab.answerNow()).toMatchObject({ paging: { loading: null, hasMore: false }, hasPredictions: true });

  tab.follow(april);
  expect(tab.answerNow()).toMatchObject({ paging: { loading: 'first' }, hasPredictions: false });
  await tab.renew();
  expect(await tab.service.untaken()).toEqual([]);
  tab.follow(march);
  expect(tab.paging().loading).toBeNull();

  tab.follow(april);
  void tab.reload();
  const [posts, labels, predictions] = [await tab.service.next(), await tab.service.next(), await tab.service.next()];
  await posts.answer({ posts: [], total: 0 });
  expect(tab.answerNow()).toMatchObject({ paging: { loading: null }, hasPredictions: false });
  await predictions.answer({ posts: [] });
  expect(tab.answerNow()).toMatchObject({ hasPredictions: true });
  await labels.answer([]);
});

test('a renewal brings the first page anew, and leaves what the reader has loaded behind it', async () => {
  const tab = await openDrafts();
  void tab.renew();
  expect(tab.paging().loading).toBeNull();
  expect(await tab.answer(9, 1)).toEqual([9, 1, 2, 3, 4]);
  void tab.renew();
  expect(await tab.answer(9, 1, 2, 4, 5)).toEqual([9, 1, 2, 4, 5]);
});

test('while a further page is awaited, a renewal begins the list anew', async () => {
  const tab = await openDrafts();
  void tab.paging().more();
  await tab.service.next();
  void tab.renew();
  expect(await tab.answer(9, 1)).toEqual([9, 1]);
  expect(tab.paging()).toMatchObject(isReadyForMore);
});

test('a reload ends a renewal that gets no answer', async () => {
  const tab = await openDrafts();
  void tab.renew();
  await tab.takePosts();
  void tab.reload();
  expect(await tab.answer(9, 1)).toEqual([9, 1]);
  expect(tab.paging()).toMatchObject(isReadyForMore);
});

test('a renewal that fails says nothing and keeps the posts', async () => {
  const tab = await openDrafts();
  void tab.renew();
  await (await tab.takePosts()).answer({ errors: ['Not now'] }, { status: 500 });
  expect(tab.heldIds()).toEqual([1, 2, 3, 4]);
  expect(tab.paging()).toMatchObject(isReadyForMore);
  expect(currentBanner.get()).toBeUndefined();
});

test('without a first page, a renewal is a load that the user sees', async () => {
  const tab = await openTab(drafts);
  const tooEarly = await tab.takePosts();
  void tab.renew();
  const refused = await tab.takePosts();
  await tooEarly.answer({ posts: [], total: 0 });
  expect(tab.paging().loading).toBe('first');
  await refused.answer({ errors: ['Not now'] }, { status: 500 });
  expect(tab.paging()).toMatchObject({ loading: null, failed: 'first', error: 'Not now' });

  void tab.renew();
  expect(tab.paging().loading).toBe('first');
  expect(await tab.answer(1, 2)).toEqual([1, 2]);
});

test('after a deletion, the page is loaded again onto which the next posts have moved', async () => {
  const tab = await openDrafts();
  void tab.dispatch(deletePost(2));
  await (await tab.service.next()).answer({ deleted_ids: [2] });
  void tab.paging().more();
  expect((await tab.service.next()).line).toContain('page=1');
});
