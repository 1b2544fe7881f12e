import { postTypeList, type TypeFilter } from '@/foundation/tables/postFilters';
import type { AnalyticsTab } from '@/foundation/tables/tabs';
import { AppStrings, type TextKey } from '@/i18n';

/** The sortable fields while there is no loaded row to take them from. */
export const analyticsDefaultSortByFilters: Partial<Record<AnalyticsTab, readonly string[]>> = {
  overview: [],
  postInsights: [
    'postType',
    'reach',
    'reach_rate',
    'video_views',
    'likes',
    'comments',
    'shares',
    'saves',
    'engagement_rate',
    'link_clicks',
    'click_through_rate',
  ],
  hashtags: ['posts', 'hashtag_score', 'reach', 'likes', 'comments', 'shares', 'video_views'],
  competitors: [
    'followers',
    'reach',
    'posts_count',
    'engagement',
    'engagement_rate',
    'videos_count',
    'photos_count',
    'links_count',
    'statuses_count',
    'best_times_to_post',
  ],
};

export interface SortDirection {
  text: TextKey;
  key: 'ASC' | 'DESC';
}

export interface SortField {
  /** Shown under the text key "analytics." followed by this. */
  text: string;
  key: string;
  options: readonly SortDirection[];
}

const ascending: SortDirection = { text: AppStrings.ANALYTICS_ASCENDING, key: 'ASC' };
const descending: SortDirection = { text: AppStrings.ANALYTICS_DESCENDING, key: 'DESC' };
const directions = [ascending, descending];

export const postInsightsDefaultSortBy: SortField = { text: 'date', key: 'scheduled_at', options: directions };
export const postInsightsDefaultSortType = descending;

export const competitorsDefaultSortBy = postInsightsDefaultSortBy;
/** A bare key, unlike `postInsightsDefaultSortType`. */
export const competitorsDefaultSortType: SortDirection['key'] = 'ASC';

interface SortSection {
  title: TextKey;
  type: 'sortBy';
  elements: readonly SortField[];
}

interface TypeFilterSection {
  title: TextKey;
  type: 'filterType';
  elements: readonly TypeFilter[];
}

/** The two slots of the sort and filter screen. An empty list of metrics still sorts by date. */
export function postInsightsections(
  sortByFilters: readonly string[] | undefined,
  allowFilterByType: boolean,
): [SortSection | undefined, TypeFilterSection | undefined] {
  return [
    sortByFilters && {
      title: AppStrings.ANALYTICS_SORTING,
      type: 'sortBy',
      elements: [postInsightsDefaultSortBy, ...sortByFilters.map(key => ({ text: key, key, options: directions }))],
    },
    allowFilterByType
      ? { title: AppStrings.ANALYTICS_FILTER_BY_TYPE, type: 'filterType', elements: postTypeList }
      : undefined,
  ];
}
