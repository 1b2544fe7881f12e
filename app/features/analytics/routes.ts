import type {
  Account,
  Competitor,
  CompetitorAccount,
  HashtagInsight,
  Id,
  IsoDate,
  PostInsight,
} from '@/foundation/records';
import type { AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import type { SortDirection, SortField } from '@/foundation/tables/analyticsSorting';
import type { TypeFilter } from '@/foundation/tables/postFilters';

export type Period = { startDate: IsoDate; endDate: IsoDate };

export type StatisticsStackRoutes = {
  StatisticsScreen: undefined;
};

/** In the app's root stack. */
export type AnalyticsRoutes = {
  HashtagPerformanceScreen: {
    hashtag: HashtagInsight;
    accounts: Account[];
    apiInfo: Period & { selectedAccountId?: Id; chosenMember?: Id };
  };
  CompetitorPerformanceScreen: Period & { item: Competitor; accounts: Account[] };
  PostPerformanceScreen: {
    tempPostInsights: PostInsight[];
    index: number;
    accounts: Account[];
    currentPage: number;
    onLoadMore: (page: number) => void;
    isHome?: boolean;
    isHashtag?: boolean;
    isCompetitor?: boolean;
    competitor?: CompetitorAccount;
  };
  AnalyticsFilterScreen: {
    currentFilters: AnalyticsFilters;
    customTimeframe?: Period;
    showPostTypeFilters: boolean;
    onFilterSelected: (filters: AnalyticsFilters, startDate?: IsoDate, endDate?: IsoDate) => void;
  };
  AccountsFilterScreen: undefined;
  AddCompetitorScreen: { onRefresh: () => void };
  ViewCompetitorsRecentPostsScreen: Period & { accounts: Account[] };
  BestTimesToPostScreen: Period & { competitor: Competitor };
  AnalyticsSortAndFilter: {
    sortByFilters?: readonly string[];
    sortBy: SortField;
    sortType: SortDirection;
    allowFilterByType?: boolean;
    postType?: TypeFilter;
    onFiltersSelected: (sortBy: SortField, sortType: SortDirection, postType?: TypeFilter) => void;
  };
};
