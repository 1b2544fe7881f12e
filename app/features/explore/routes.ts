import type { Id, RssFeed, TrendingPost } from '@/foundation/records';
import type { NewsSearch } from './actions/news';
import type { NewsView } from './news/newsOptions';
import type { RssFilterChoice } from './rss/filterChoice';
import type { TrendingChoice } from './trending/trendingChoice';

export type ExploreStackRoutes = {
  /** `tab` is the position of the inner tab to show. */
  ExploreScreen: { tab?: number } | undefined;
};

/** In the app's root stack. */
export type ExploreRoutes = {
  TrendingPostPerformanceScreen: {
    tempPostInsights: TrendingPost[];
    index: number;
    /** Loads the tab's next page: true when it has come. */
    onLoadMore?: () => Promise<boolean>;
    /** Shows only the post at `index`, without a way to the next one. */
    isHome?: boolean;
  };
  NewsFiltersScreen: { selectedOptionKey: NewsView };
  RSSFilters: { filters: RssFilterChoice; onFiltersChange: (filters: RssFilterChoice) => void };
  TrendingPostsFilters: { filters: TrendingChoice; onFiltersChange: (filters: TrendingChoice) => void };
  AddRssScreen: {
    editMode?: boolean;
    /** The id of the feed that is edited. */
    rssFeed?: Id;
    onFiltersChange: (filters: RssFilterChoice) => void;
  };
  EditRssScreen: {
    rssFeed: RssFeed;
    editMode: boolean;
    /** The workspace in which the feed's form was opened. */
    workspaceId?: Id;
    onFiltersChange: (filters: RssFilterChoice) => void;
    /** For an edit: the feed as it was when its form opened. `rssFeed` already holds what was typed there. */
    shown?: RssFeed;
  };
  CreateQueryScreen: { query: NewsSearch } | undefined;
};
