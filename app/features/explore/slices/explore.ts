import {
  ADD_RSS_FEED,
  CREATE_QUERY,
  DELETE_QUERY,
  DELETE_RSS_FEED,
  DELETE_RSS_WORKSPACE_ITEMS,
  EDIT_QUERY,
  EDIT_RSS_FEED,
  GET_NEWS_CONTENT,
  GET_QUERIES,
  GET_RSS_FEEDS,
  GET_RSS_WORKSPACE_ITEMS,
  GET_TRENDING_POST_FILTERS,
  GET_TRENDING_POSTS,
  MARK_USED_RSS_WORKSPACE_ITEM,
  SELECT_QUERY,
  SET_LATEST_NEWS_FILTERS,
  SYNC_RSS_FEED,
} from '@/core/actionTypes';
import { sliceReducer, type Rules } from '@/core/store/sliceReducer';
import type { NewsQuery, RssFeed, TrendingCategory } from '@/foundation/records';
import { hasId, sameId } from '@/foundation/rules/ids';
import { joinPage, withoutDoubles } from '@/kit/list/rows';
import type * as news from '../actions/news';
import type * as rss from '../actions/rss';
import type * as trending from '../actions/trending';
import { articleKey } from '../articles/articleKey';
import type { LatestNewsFilters } from '../news/newsOptions';

interface ExploreState {
  news?: news.NewsPage;
  queries?: NewsQuery[];
  /** The query whose results the advanced search shows. */
  selectedQuery?: news.NewsSearch;
  latestNewsFilters?: LatestNewsFilters;
  rssFeeds?: RssFeed[];
  rssItems?: rss.RssPage;
  homeRssItems?: rss.RssPage;
  /** Both still hold what the user has blocked: show them through the selectors. */
  trendingPosts?: trending.TrendingPage;
  homeTrendingPosts?: trending.TrendingPage;
  trendingPostFilters?: TrendingCategory[];
  getNewsLoading?: boolean;
  getQueriesLoading?: boolean;
  createQueryLoading?: boolean;
  editQueryLoading?: boolean;
  deleteQueryLoading?: boolean;
  getRssFeedsLoading?: boolean;
  addRssFeedLoading?: boolean;
  editRssFeedLoading?: boolean;
  syncRssFeedLoading?: boolean;
  deleteRssFeedLoading?: boolean;
  getRssWorkspaceItemsLoading?: boolean;
  /** Stored articles are being deleted, not feeds. */
  deleteRssFeedsLoading?: boolean;
  markUsedRssFeedsLoading?: boolean;
  getTrendingPostsLoading?: boolean;
  getTrendingPostsFiltersLoading?: boolean;
}

const initialState: ExploreState = {};

const listIn = <Item>(list: Item[] | undefined) => (Array.isArray(list) ? list : []);

function newsRules(on: Rules<ExploreState>) {
  on.loading('getNewsLoading', GET_NEWS_CONTENT);
  on.success<typeof news.getNewsContent>(GET_NEWS_CONTENT, (state, { data }, asked) => {
    if (asked.list !== 'tab') return;
    state.news = { ...data, items: joinPage(state.news?.items, listIn(data.items), asked.isFirst, articleKey) };
  });
  on.action<typeof news.setLatestNewsFilters>(SET_LATEST_NEWS_FILTERS, (state, { latestNewsFilters }) => {
    state.latestNewsFilters = latestNewsFilters;
  });

  on.loading('getQueriesLoading', GET_QUERIES);
  on.loading('createQueryLoading', CREATE_QUERY);
  on.loading('editQueryLoading', EDIT_QUERY);
  on.loading('deleteQueryLoading', DELETE_QUERY);
  on.success<typeof news.getQueries>(GET_QUERIES, (state, { data }) => {
    state.queries = data;
  });
  on.success<typeof news.deleteQuery>(DELETE_QUERY, (state, _answer, { id }) => {
    state.queries &&= state.queries.filter(query => !sameId(query.id, id));
    if (sameId(state.selectedQuery?.id, id)) state.selectedQuery = undefined;
  });
  on.action<typeof news.selectQuery>(SELECT_QUERY, (state, { query }) => {
    state.selectedQuery = query;
  });
}

function feedRules(on: Rules<ExploreState>) {
  on.loading('getRssFeedsLoading', GET_RSS_FEEDS);
  on.loading('addRssFeedLoading', ADD_RSS_FEED);
  on.loading('editRssFeedLoading', EDIT_RSS_FEED);
  on.loading('syncRssFeedLoading', SYNC_RSS_FEED);
  on.loading('deleteRssFeedLoading', DELETE_RSS_FEED);
  on.success<typeof rss.getRSSFeeds>(GET_RSS_FEEDS, (state, { data }) => {
    state.rssFeeds = data;
  });
  on.success<typeof rss.addRSSFeed>(ADD_RSS_FEED, (state, { payload }) => {
    const added = payload?.[0];
    // A reload during the job may have brought it already.
    if (added) state.rssFeeds = withoutDoubles([...(state.rssFeeds ?? []), added], ({ id }) => id);
  });
  on.success<typeof rss.editRSSFeed>([EDIT_RSS_FEED, SYNC_RSS_FEED], (state, { data }) => {
    state.rssFeeds &&= state.rssFeeds.map(feed => (sameId(feed.id, data.id) ? data : feed));
  });
  on.success<typeof rss.deleteRSSFeed>(DELETE_RSS_FEED, (state, _answer, { id }) => {
    state.rssFeeds &&= state.rssFeeds.filter(feed => !sameId(feed.id, id));
  });
}

function feedArticleRules(on: Rules<ExploreState>) {
  const bothLists = ({ rssItems, homeRssItems }: ExploreState) => [rssItems, homeRssItems].flatMap(list => list ?? []);

  on.loading('getRssWorkspaceItemsLoading', GET_RSS_WORKSPACE_ITEMS);
  on.loading('deleteRssFeedsLoading', DELETE_RSS_WORKSPACE_ITEMS);
  on.loading('markUsedRssFeedsLoading', MARK_USED_RSS_WORKSPACE_ITEM);
  on.success<typeof rss.getRSSWorkspaceItems>(GET_RSS_WORKSPACE_ITEMS, (state, { data }, asked) => {
    const field = asked.list === 'tab' ? 'rssItems' : 'homeRssItems';
    const rss_items = joinPage(state[field]?.rss_items, listIn(data.rss_items), asked.isFirst, articleKey);
    state[field] = { ...data, rss_items, isUnused: asked.isUnused };
  });
  on.success<typeof rss.deleteRSSWorkspaceItems>(DELETE_RSS_WORKSPACE_ITEMS, (state, { data }) => {
    for (const list of bothLists(state)) {
      const kept = list.rss_items.filter(({ id }) => !hasId(data.deleted_ids, id));
      list.total -= list.rss_items.length - kept.length;
      list.rss_items = kept;
    }
  });
  on.success<typeof rss.markUsedRSSWorkspaceItems>(MARK_USED_RSS_WORKSPACE_ITEM, (state, _answer, { ids }) => {
    for (const list of bothLists(state)) {
      const article = list.rss_items.find(({ id }) => sameId(id, ids[0]));
      if (!article || article.used) continue;
      article.used = true;
      if (list.isUnused) list.total--;
    }
  });
}

function trendingRules(on: Rules<ExploreState>) {
  on.loading('getTrendingPostsLoading', GET_TRENDING_POSTS);
  on.loading('getTrendingPostsFiltersLoading', GET_TRENDING_POST_FILTERS);
  on.success<typeof trending.getTrendingPosts>(GET_TRENDING_POSTS, (state, { data }, asked) => {
    const field = asked.list === 'tab' ? 'trendingPosts' : 'homeTrendingPosts';
    const posts = joinPage(state[field]?.posts, listIn(data.posts), asked.isFirst, ({ id }) => id);
    state[field] = { ...data, posts };
  });
  on.success<typeof trending.getTrendingPostsFilters>(GET_TRENDING_POST_FILTERS, (state, { data }) => {
    // A category without a name could not be chosen, nor told from another.
    state.trendingPostFilters = data.filter(entry => entry.category?.name && entry.sub_categories);
  });
}

export const exploreReducer = sliceReducer(initialState, on => {
  newsRules(on);
  feedRules(on);
  feedArticleRules(on);
  trendingRules(on);
  on.workspaceLeft(() => initialState);
});
