import type { AccountGroup } from '@/foundation/records';
import type { getGroups, updateSelectedGroup } from '../actions/groups';
import { GET_GROUPS, UPDATE_SELECTED_GROUP } from '../actionTypes';
import { sliceReducer } from '../store/sliceReducer';

interface GroupsState {
  groups?: AccountGroup[];
  /** The group last chosen in the composer's account picker. */
  selectedGroup: AccountGroup | null;
  getGroupsLoading?: boolean;
}

const initialState: GroupsState = { selectedGroup: null };

export const groupsReducer = sliceReducer(initialState, on => {
  on.loading('getGroupsLoading', GET_GROUPS);

  on.success<typeof getGroups>(GET_GROUPS, (state, { data }) => {
    state.groups = data;
  });
  on.action<typeof updateSelectedGroup>(UPDATE_SELECTED_GROUP, (state, { selectedGroup }) => {
    state.selectedGroup = selectedGroup;
  });
  on.workspaceLeft(() => initialState);
});
