import type { setAnalyticsFilters, setPostFilters } from '@/core/actions/filters';
import { RESET_FILTERS, SET_ANALYTICS_FILTERS, SET_POST_FILTERS } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import { analyticsFilters, type AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import { defaultPostsFilters, type PostFilters } from '@/foundation/tables/postFilters';

interface FiltersState {
  postFilters: PostFilters;
  analyticsFilters?: AnalyticsFilters;
}

const initialState: FiltersState = { postFilters: defaultPostsFilters };

export const filtersReducer = sliceReducer(initialState, on => {
  on.action<typeof setPostFilters>(SET_POST_FILTERS, (state, { postFilters }) => ({ ...state, postFilters }));
  on.action<typeof setAnalyticsFilters>(SET_ANALYTICS_FILTERS, (state, { analyticsFilters }) => ({
    ...state,
    analyticsFilters,
  }));
  on.action(RESET_FILTERS, () => initialState);

  // The next workspace has other members.
  on.workspaceLeft(state => {
    state.postFilters.member_id = defaultPostsFilters.member_id;
    if (state.analyticsFilters) Object.assign(state.analyticsFilters, { members: analyticsFilters.members });
  });
});
