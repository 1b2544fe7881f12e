// What the app makes in the service, when the answer to that is lost.
import { declinePost } from '@/core/actions/posts';
import { succeeded, type Result } from '@/core/request';
import type { AppStore } from '@/core/store/types';
import { addCompetitor, getCompetitors, searchCompetitors } from '@/features/analytics/actions/competitors';
import { createQuery, getQueries } from '@/features/explore/actions/news';
import { addRSSFeed, getRSSFeeds } from '@/features/explore/actions/rss';
import { fetchMedia } from '@/features/media-library/panels/useHandOn';
import { mediaFromUrlOutcome } from '@/features/media-library/sortOutMedia';
import type { FoundPage } from '@/foundation/records';

import type { RouteName } from '..';
import { signedInStore } from '../testing/app';
import { first, withService } from '../testing/client';

const { service, user, workspace } = withService();

afterEach(() => jest.restoreAllMocks());

const inNews = { name: ' Ferries ', keywords: 'ferry', includeDomains: [], excludeDomains: [] };
const addresses = ['https://example.com/one.jpg', 'https://example.com/two.jpg'].map(url => ({ url }));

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

const waiting = () => first(workspace().posts, ({ state }) => state === 'scheduled_pending');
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
    ({ dispatch }) => dispatch(declinePost(waiting().id, 'Too long', user('demo').id)),
    async () => workspace().posts.flatMap(({ notes }) => notes),
  ],
  [
    'media from web addresses',
    'POST /api/v1/media/from-url',
    ({ dispatch }) => dispatch(fetchMedia(addresses, { fromLibrary: true })),
    async () => workspace().media.filter(({ inLibrary }) => inLibrary),
  ],
])('%s is found, and not made twice', async (_name, route, make, list) => {
  const before = (await list()).length;
  service().next(route, { lost: true });
  expect(succeeded(await make(store))).toBe(true);
  expect(service().requests(route)).toHaveLength(1);
  expect((await list()).length - before).toBe(route.endsWith('from-url') ? addresses.length : 1);
});

test('media that are found come in the order of their addresses', async () => {
  service().next('POST /api/v1/media/from-url', { lost: true });
  const { media } = mediaFromUrlOutcome(await store.dispatch(fetchMedia(addresses, { fromLibrary: true })));
  expect(media.map(({ name }) => name)).toEqual(['one.jpg', 'two.jpg']);
});
