import { sliceReducer } from '@/core/store/sliceReducer';
import type { Article, NewsQuery, RssFeed, TrendingCategory, TrendingPost } from '@/foundation/records';
import type { LatestNewsFilters } from '@/foundation/tables/news';

export interface ExploreState {
  news?: { items: Article[]; total_count: number };
  queries?: NewsQuery[];
  /** The query whose results the advanced search shows. */
  selectedQuery?: NewsQuery & { isSaved?: false };
  latestNewsFilters?: LatestNewsFilters;
  rssFeeds?: RssFeed[];
  rssItems?: { rss_items: Article[]; total: number };
  trendingPosts?: { posts: TrendingPost[]; total: number };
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

export const exploreReducer = sliceReducer(initialState);
