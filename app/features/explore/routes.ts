import type { Account, Id, NewsQuery, RssFeed, TrendingPost, TrendingTopic } from '@/foundation/records';
import type { NewsView } from '@/foundation/tables/news';

export interface RssFilterChoice {
  /** The entry without an id stands for all feeds. */
  rss_feeds: { id?: Id; name: string; selected?: boolean }[];
  usage: { name: string; value?: boolean; selected?: boolean }[];
}

export interface TrendingChoice {
  category?: TrendingTopic;
  subcategories?: TrendingTopic[];
}

export type ExploreStackRoutes = {
  /** `tab` is the position of the inner tab to show. */
  ExploreScreen: { tab?: number } | undefined;
};

/** In the app's root stack. */
export type ExploreRoutes = {
  TrendingPostPerformanceScreen: {
    tempPostInsights: TrendingPost[];
    index: number;
    accounts: Account[];
    currentPage: number;
    onLoadMore: (page: number) => void;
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
  EditRssScreen: { rssFeed: RssFeed; editMode: boolean; onFiltersChange: (filters: RssFilterChoice) => void };
  CreateQueryScreen: { query: NewsQuery } | undefined;
};
