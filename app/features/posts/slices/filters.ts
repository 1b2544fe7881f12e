import { sliceReducer } from '@/core/store/sliceReducer';
import type { AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import { defaultPostsFilters, type PostFilters } from '@/foundation/tables/postFilters';

export interface FiltersState {
  postFilters: PostFilters;
  analyticsFilters?: AnalyticsFilters;
}

const initialState: FiltersState = { postFilters: defaultPostsFilters };

export const filtersReducer = sliceReducer(initialState);
