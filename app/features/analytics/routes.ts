import type { Competitor, CompetitorAccount, HashtagInsight, Id, IsoDate, PostInsight } from '@/foundation/records';
import type { AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import type { TypeFilter } from '@/foundation/tables/postFilters';
import type { SortDirection, SortField } from './filters/sorting';

export type Period = { startDate: IsoDate; endDate: IsoDate };

export type StatisticsStackRoutes = {
  StatisticsScreen: undefined;
};

/** In the app's root stack. */
export type AnalyticsRoutes = {
  HashtagPerformanceScreen: {
    hashtag: HashtagInsight;
    apiInfo: Period & { selectedAccountId?: Id; chosenMember?: Id };
  };
  CompetitorPerformanceScreen: Period & { item: Competitor };
  PostPerformanceScreen: {
    tempPostInsights: PostInsight[];
    index: number;
    /** The `paging.more` of the opener's list. */
    loadMore?: () => Promise<boolean>;
    /** Shows `tempPostInsights[index]` alone. */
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
  ViewCompetitorsRecentPostsScreen: Period;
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
