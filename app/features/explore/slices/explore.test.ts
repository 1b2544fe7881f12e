import { blockPost, blockUser } from '@/core/actions/blockedContent';
import { exchange, launch, launchSignedIn, pass, switchWorkspace } from '@/core/testing';
import { deleteQuery, getHomeNews, getNewsContent, getQueries, searchWithQuery, selectQuery } from '../actions/news';
import {
  deleteRSSFeed,
  deleteRSSWorkspaceItems,
  getHomeRssItems,
  getRSSFeeds,
  getRSSWorkspaceItems,
  markUsedRSSWorkspaceItems,
} from '../actions/rss';
import { getHomeTrendingPosts, getTrendingPosts, getTrendingPostsFilters } from '../actions/trending';
import { getHomeTrendingPostsSelector, getTrendingPostsSelector } from '../trending/selectors';

const german = { country: 'DE', category: 'general' };
const noFilters = { rss_feeds: [], usage: [] };
const trending = (page: number, query = '') => getTrendingPosts(page, query, 'Food & Beverage', [1, 2], 'top', 'all');
const news = (...urls: string[]) => ({ items: urls.map(url => ({ url })), total_count: 9 });
const stored = (...ids: number[]) => ({ rss_items: ids.map(id => ({ id })), total: 9 });

test.each([
  [getHomeNews('Europe/Rome'), 'content/search?country=IT&category=general&page=1'],
  [
    searchWithQuery({ domains: [], exclude_domains: ['a.de'], isSaved: false }, 2),
    'content/search?exclude_domains[]=a.de&isSaved=false&page=2',
  ],
  [getRSSWorkspaceItems(0, '', noFilters), 'rss_feeds/workspace_rss_items?page=0'],
  [
    getRSSWorkspaceItems(1, 'a b', {
      rss_feeds: [{ id: 4, name: '', selected: true }],
      usage: [{ name: '', value: false, selected: true }],
    }),
    'rss_feeds/workspace_rss_items?page=1&search=a%20b&rss_feed_id=4&used=false',
  ],
  [getHomeTrendingPosts(), 'trending_posts?page=0'],
  [
    trending(1, 'c++ 5%20'),
    'trending_posts?category=Food+%26+Beverage&subcategories[]=1&subcategories[]=2&sort_by=top&query=c%2B%2B+5%2520&page=1&provider=all',
  ],
])('load %# asks for what it should', async (action, address) => {
  const { dispatch, service } = await launchSignedIn();
  void dispatch(action as ReturnType<typeof getHomeNews>);
  expect(await service.untaken()).toEqual([`GET /api/v1/${address}`]);
});

test("the categories are asked for in the interface's language", async () => {
  const { dispatch, service } = await launchSignedIn();
  void dispatch(getTrendingPostsFilters('de'));
  expect((await service.next()).headers.language).toBe('de_DE');
});

test("home neither writes the tab's news nor drops its call, and a late answer to an older question is dropped", async () => {
  const { dispatch, service, state } = await launchSignedIn();
  void dispatch(searchWithQuery({ keywords: 'old' }, 1));
  void dispatch(getNewsContent(german, 1));
  const forHome = dispatch(getHomeNews('Europe/Rome'));
  const [older, newer, home] = [await service.next(), await service.next(), await service.next()];
  await newer.answer(news('a'));
  await home.answer(news('home'));
  await older.answer(news('old'));

  expect(state().explore.news).toEqual(news('a'));
  expect((await forHome)?.payload?.data).toEqual(news('home'));
});

test('a later page adds each article once, and a first page replaces', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getNewsContent(german, 1)), news('a', 'b'));
  await exchange(app, app.dispatch(getNewsContent(german, 2)), {
    items: [{ url: 'b' }, null, { url: 'c' }],
    total_count: 3,
  });
  expect(app.state().explore.news).toEqual({ ...news('a', 'b', 'c'), total_count: 3 });
  await exchange(app, app.dispatch(getNewsContent(german, 1)), news('d'));
  expect(app.state().explore.news).toEqual(news('d'));
});

test('deleting and using an article act on the tab and on home, but only as far as the service confirms', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getRSSWorkspaceItems(0, '', noFilters)), stored(1, 2, 3));
  await exchange(app, app.dispatch(getHomeRssItems()), stored(1, 2, 4));
  await exchange(app, app.dispatch(deleteRSSWorkspaceItems([3])), { deleted_ids: [] });
  await exchange(app, app.dispatch(deleteRSSWorkspaceItems([1])), { deleted_ids: ['1'] });
  await exchange(app, app.dispatch(deleteRSSWorkspaceItems([4])), { deleted_ids: [4] });
  await exchange(app, app.dispatch(markUsedRSSWorkspaceItems([2])));
  await exchange(app, app.dispatch(markUsedRSSWorkspaceItems([3])), {}, { status: 500 });

  const { rssItems, homeRssItems } = app.state().explore;
  expect(rssItems).toEqual({ rss_items: [{ id: 2, used: true }, { id: 3 }], total: 8 });
  expect(homeRssItems).toEqual({ rss_items: [{ id: 2, used: true }], total: 7 });
});

test('an article that is used counts no longer among the unused, where it keeps its card', async () => {
  const app = await launchSignedIn();
  const unused = { ...noFilters, usage: [{ name: '', value: false, selected: true }] };
  await exchange(app, app.dispatch(getRSSWorkspaceItems(0, '', unused)), stored(1, 2));
  await exchange(app, app.dispatch(markUsedRSSWorkspaceItems([1])));
  expect(app.state().explore.rssItems).toMatchObject({ rss_items: [{ id: 1, used: true }, { id: 2 }], total: 8 });
});

test('a deleted query or feed is gone before any reload', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getQueries()), [{ id: 1 }, { id: 2 }]);
  await exchange(app, app.dispatch(getRSSFeeds()), [{ id: 3 }, { id: 4 }]);
  app.dispatch(selectQuery({ id: 1 }));
  await exchange(app, app.dispatch(deleteQuery(1)));
  await exchange(app, app.dispatch(deleteRSSFeed(4)));
  expect(app.state().explore).toMatchObject({ queries: [{ id: 2 }], selectedQuery: undefined, rssFeeds: [{ id: 3 }] });
});

test('what is blocked is hidden on both sides, and outlasts a workspace and a restart', async () => {
  const app = await launchSignedIn();
  const posts = [{ id: 1, details: { account: { id: 7 } } }, { id: 2, details: {} }, { id: 3 }];
  await exchange(app, app.dispatch(trending(0)), { posts, total: 3 });
  await exchange(app, app.dispatch(getHomeTrendingPosts()), { posts: [...posts, { id: 4 }], total: 4 });
  app.dispatch(blockUser('7'));
  app.dispatch(blockPost(3));
  expect(getTrendingPostsSelector(app.state())).toMatchObject({ posts: [{ id: 2 }], total: 3 });
  expect(getHomeTrendingPostsSelector(app.state()).posts).toMatchObject([{ id: 2 }, { id: 4 }]);

  await switchWorkspace(app, 2);
  expect(app.state().explore).toEqual({});
  await pass(1000);
  expect((await launch()).state().blockedContent).toEqual({ blockedUsers: ['7'], blockedPosts: [3] });
});
