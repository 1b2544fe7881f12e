import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { sameId } from '@/foundation/rules/ids';
import { LOG_OUT, REHYDRATE, WORKSPACE_LEFT } from '../actionTypes';
import { accountsReducer } from '../slices/accounts';
import { authReducer } from '../slices/auth';
import { groupsReducer } from '../slices/groups';
import { labelsReducer } from '../slices/labels';
import { usersReducer } from '../slices/users';
import { workspacesReducer } from '../slices/workspaces';

const slices = combineReducers({
  accounts: accountsReducer,
  auth: authReducer,
  groups: groupsReducer,
  labels: labelsReducer,
  users: usersReducer,
  workspaces: workspacesReducer,
});

export type RootState = ReturnType<typeof slices>;

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  // Every slice starts anew. Auth resets itself, because the release record outlives the session.
  if (action.type === LOG_OUT) return slices({ auth: state?.auth }, action);
  if (action.type === REHYDRATE) return slices({ ...state, ...(action.payload as Partial<RootState>) }, action);

  const next = slices(state, action);
  const left = state?.auth.workspaceId;
  // In the same step, so that nothing is ever drawn with one workspace's id and another one's records.
  return left === undefined || sameId(left, next.auth.workspaceId) ? next : slices(next, { type: WORKSPACE_LEFT });
}
