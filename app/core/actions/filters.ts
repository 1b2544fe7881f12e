import type { AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import type { PostFilters } from '@/foundation/tables/postFilters';
import { RESET_FILTERS, SET_ANALYTICS_FILTERS, SET_POST_FILTERS } from '../actionTypes';
import { localAction } from '../store/localAction';

export const setPostFilters = (postFilters: PostFilters) => localAction(SET_POST_FILTERS, { postFilters });

export const setAnalyticsFilters = (analyticsFilters: AnalyticsFilters) =>
  localAction(SET_ANALYTICS_FILTERS, { analyticsFilters });

export const resetFilters = () => localAction(RESET_FILTERS);
