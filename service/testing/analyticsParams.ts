import { analyticsInitialFilters } from '@/features/analytics/filters/initialFilters';
import { postInsightsDefaultSortBy, postInsightsDefaultSortType } from '@/features/analytics/filters/sorting';
import type { PostInsight } from '@/foundation/records';
import type { AppRoutes } from '@/shell/types';

import { addDays, iso } from '../state/time';

/** What the routes of the analytics are opened with on a phone. */
export function analyticsParams(): Partial<AppRoutes> {
  const today = iso(Date.now()).slice(0, 10);
  const period = { startDate: addDays(today, -7), endDate: today };
  const account = { id: 1, name: 'Wild Compass', picture: '', provider: 'facebook' } as const;
  const competitor = { id: 1, account_id: 1, account, followers: 1200 };
  const post: PostInsight = {
    id: 1,
    account_id: 1,
    account_type: 'facebook',
    type: 'status',
    text: 'Good morning! #travel',
    scheduled_at: iso(Date.now()),
    analytics: { engagement_rate: { value: 2.5, tooltip: { text: 'Engagement ÷ reach' } } },
  };
  const ignore = () => {};

  return {
    AddCompetitorScreen: { onRefresh: ignore },
    AnalyticsFilterScreen: {
      currentFilters: analyticsInitialFilters(undefined, undefined),
      showPostTypeFilters: true,
      onFilterSelected: ignore,
    },
    AnalyticsSortAndFilter: {
      sortByFilters: ['reach'],
      sortBy: postInsightsDefaultSortBy,
      sortType: postInsightsDefaultSortType,
      onFiltersSelected: ignore,
    },
    BestTimesToPostScreen: { ...period, competitor },
    CompetitorPerformanceScreen: { ...period, item: competitor },
    HashtagPerformanceScreen: { hashtag: { hashtag: '#travel', posts: 3 }, apiInfo: period },
    PostPerformanceScreen: {
      tempPostInsights: [post],
      index: 0,
      isCompetitor: true,
      isHome: true,
      competitor: account,
    },
    ViewCompetitorsRecentPostsScreen: period,
  };
}
