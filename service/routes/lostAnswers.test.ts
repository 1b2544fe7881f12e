// What the app makes in the service, when the answer to that is lost.
import { declinePost, deletePost, destroyPost } from '@/core/actions/posts';
import { succeeded, type RequestAction, type Result } from '@/core/request';
import type { AppStore } from '@/core/store/types';
import { addCompetitor, getCompetitors, searchCompetitors } from '@/features/analytics/actions/competitors';
import { traceOf } from '@/features/composer-state';
import { createPost } from '@/features/composer-state/actions/submission';
import { createQuery, getQueries } from '@/features/explore/actions/news';
import { addRSSFeed, getRSSFeeds } from '@/features/explore/actions/rss';
import { deleteDraft } from '@/features/home/actions';
import { fetchMedia } from '@/features/media-library/panels/useHandOn';
import { addCompetitorComment, getCompetitorsComments } from '@/features/post-details/actions';
import type { Account, Bulk, FoundPage, PostState, SelectedAccount } from '@/foundation/records';

import type { RouteName } from '..';
import type { PostRow } from '../state/db';
import { signedInStore } from '../testing/app';
import { first, withService } from '../testing/client';

const { service, user, workspace } = withService();

afterEach(() => jest.restoreAllMocks());

const inNews = { name: ' Ferries ', keywords: 'ferry', includeDomains: [], excludeDomains: [] };

/** Makes a thing, and lists all of its kind. */
type Kind = [
  name: string,
  route: RouteName,
  make: (store: AppStore) => Promise<Result>,
  list: () => Promise<unknown[]>,
];

let store: AppStore;
beforeEach(async () => {
  store = await signedInStore(service());
});

const listed = async (asked: Promise<unknown>) => ((await asked) as { payload: { data: unknown[] } }).payload.data;

const postIn = (state: PostState) => first(workspace().posts, post => post.state === state);

function commented() {
  const { id, account_id } = postIn('published');
  return { id, account: first(workspace().accounts, one => one.id === account_id) as unknown as Account };
}

const rivalled = () => first(workspace().accounts, ({ provider }) => provider === 'facebook').id;

test.each<Kind>([
  [
    'a news query',
    'POST /api/v1/content_queries',
    ({ dispatch }) => dispatch(createQuery(inNews)),
    () => listed(store.dispatch(getQueries())),
  ],
  [
    'a feed',
    'POST /api/v1/rss_feeds',
    ({ dispatch }) => dispatch(addRSSFeed('Ferries', 'https://example.com/rss', [], [])),
    () => listed(store.dispatch(getRSSFeeds())),
  ],
  [
    'a competitor',
    'POST /api/v1/competitors/:accountId',
    async ({ dispatch }) => {
      const [page] = (await listed(dispatch(searchCompetitors('island', rivalled())))) as FoundPage[];
      return dispatch(addCompetitor(rivalled(), page!));
    },
    () => listed(store.dispatch(getCompetitors(rivalled()))),
  ],
  [
    'a refusal, by its note,',
    'PUT /api/v1/posts/:id/decline',
    ({ dispatch }) => dispatch(declinePost(postIn('scheduled_pending').id, 'Too long', user('demo').id)),
    async () => workspace().posts.flatMap(({ notes }) => notes),
  ],
  [
    'a comment, beside one whose author the network keeps to itself,',
    'PUT /api/v1/posts/:id/comments/add_comment',
    ({ dispatch }) => {
      service().next('GET /api/v1/posts/:id/comments', { answer: [{ id: 1, text: 'Thanks' }] });
      return dispatch(addCompetitorComment(commented().id, commented().account, { text: 'Thanks', media: null }));
    },
    () => listed(store.dispatch(getCompetitorsComments(commented().id, commented().account.id))),
  ],
])('%s is found, and not made twice', async (_name, route, make, list) => {
  const before = (await list()).length;
  service().next(route, { lost: true });
  expect(succeeded(await make(store))).toBe(true);
  expect(service().requests(route)).toHaveLength(1);
  expect((await list()).length - before).toBe(1);
});

test("a post is found by the service's clock, however wrong the phone's is", async () => {
  service().db.now = () => Date.now() + 5 * 86_400_000;
  await store.dispatch(getQueries());
  const account = first(workspace().accounts, ({ provider }) => provider === 'facebook') as unknown as SelectedAccount;
  const networks = { facebook: { type: 'status', text: 'Late' } };
  const posts = [{ id: 'post_1', networks, accounts: [{ id: account.id }], labels: [] }];
  const bulk = { state: 'scheduled', url: 'publish', posts } as unknown as Bulk;
  service().next('POST /api/v1/posts/schedule/publish', { lost: true });
  const result = await store.dispatch(createPost(bulk, traceOf(bulk, user('demo').id, [account])));
  expect(succeeded(result) && result.payload.payload).toMatchObject([{ post: { text: 'Late' } }]);
});

test('media from web addresses have no name by which to find them, so they may have arrived', async () => {
  const wait = setTimeout;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation((run, time = 0) => wait(run, time === 3000 ? 1 : time));
  service().next('POST /api/v1/media/from-url', { lost: true });
  const { media, error } = await store.dispatch(
    fetchMedia([{ url: 'https://example.com/one.jpg' }], 'mediaLibrary', 'Ours'),
  );
  expect([media, error]).toEqual([[], expect.stringMatching('may have gone through')]);
});

test.each<[string, RouteName, (post: PostRow) => RequestAction, PostState]>([
  ['a post', 'DELETE /api/v1/posts', post => deletePost(post.id), 'scheduled'],
  ['an idea', 'DELETE /api/v1/posts', post => deleteDraft(post.id), 'draft_public'],
  ['a published post', 'DELETE /api/v1/posts/:id/destroy_single', post => destroyPost(post.id), 'published'],
])('the deletion of %s is known though its answer was lost', async (_name, route, remove, state) => {
  const post = postIn(state);
  service().next(route, { lost: true });
  const result = await store.dispatch(remove(post));
  expect([succeeded(result), service().requests(route).length]).toEqual([true, 1]);
});
