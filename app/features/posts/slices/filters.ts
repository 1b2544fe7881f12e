import type { setAnalyticsFilters, setPostFilters } from '@/core/actions/filters';
import type { getMembers, removeMember } from '@/core/actions/members';
import { GET_MEMBERS, REMOVE_MEMBER, RESET_FILTERS, SET_ANALYTICS_FILTERS, SET_POST_FILTERS } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import { sameId } from '@/foundation/rules/ids';
import { analyticsFilters, type AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import { defaultPostsFilters, type PostFilters } from '@/foundation/tables/postFilters';

interface FiltersState {
  postFilters: PostFilters;
  analyticsFilters?: AnalyticsFilters;
}

const initialState: FiltersState = { postFilters: defaultPostsFilters };

function showEverybody({ postFilters }: FiltersState) {
  postFilters.member_id = defaultPostsFilters.member_id;
}

export const filtersReducer = sliceReducer(initialState, on => {
  on.action<typeof setPostFilters>(SET_POST_FILTERS, (state, { postFilters }) => ({ ...state, postFilters }));
  on.action<typeof setAnalyticsFilters>(SET_ANALYTICS_FILTERS, (state, { analyticsFilters }) => ({
    ...state,
    analyticsFilters,
  }));
  on.action(RESET_FILTERS, () => initialState);

  // A person who is not in the workspace has no row left with which the user could unselect them.
  on.workspaceLeft(state => {
    showEverybody(state);
    if (state.analyticsFilters) Object.assign(state.analyticsFilters, { members: analyticsFilters.members });
  });
  on.success<typeof getMembers>(GET_MEMBERS, (state, { data: { owner, members } }) => {
    const { key } = state.postFilters.member_id;
    if (key && ![owner, ...members.map(({ user }) => user)].some(user => sameId(user?.id, key))) showEverybody(state);
  });
  on.success<typeof removeMember>(REMOVE_MEMBER, (state, { data }) => {
    if (sameId(state.postFilters.member_id.key, data?.member_id)) showEverybody(state);
  });
});
