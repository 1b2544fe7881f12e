import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { withinTime } from '@/foundation/utils/withinTime';
import { failed, isOutage, succeeded, wentThrough } from '../request';
import type { AppDispatch, AppThunk, RootState } from '../store/types';
import { getAccounts } from './accounts';
import { getGroups } from './groups';
import { getLabels } from './labels';
import { loadMembers } from './members';
import { changeWorkspace, postsListUpdated } from './posts';
import { getUserProfile, setRemount } from './profile';
import { updateWorkspaceId } from './session';
import { getWorkspaces } from './workspaces';

/** How long the user waits for the workspaces and the profile before the app goes on without them. */
export const LOAD_TIME_LIMIT = 8000;

/** Tells whether both have arrived. */
export const loadWorkspacesAndProfile = (): AppThunk<Promise<boolean>> => async dispatch => {
  const [workspaces, profile] = await Promise.all([dispatch(getWorkspaces()), dispatch(getUserProfile())]);
  return succeeded(workspaces) && succeeded(profile);
};

/** What every tab needs of the current workspace, beside the user's rights there. */
export const loadWorkspaceRecords = (): AppThunk<Promise<unknown>> => dispatch =>
  Promise.all([dispatch(getAccounts()), dispatch(getGroups()), dispatch(getLabels()), dispatch(loadMembers())]);

/** Loads again what has failed to load at the launch or after a workspace switch. */
export const loadMissing = (): AppThunk => (dispatch, getState) => {
  const { accounts, auth, groups, labels, members } = getState();
  if (!auth.isSignedIn) return;
  if (accounts.hasLoadFailed && !accounts.getAccountsLoading) void dispatch(getAccounts(accounts.accounts.length > 0));
  if (!groups.groups && !groups.getGroupsLoading) void dispatch(getGroups());
  if (!labels.labels && !labels.getLabelsLoading) void dispatch(getLabels());
  if (!members.members && !members.getMembersLoading) void dispatch(loadMembers());
};

/**
 * Coming back from the picture picker also counts as a return to the app. So for this time after a load, a return loads
 * only what is missing.
 */
const FRESH_FOR = 30_000;

/**
 * Gives the function to call whenever the user returns to the app, or the connection returns. It silently loads what
 * others may have changed: the user's role and rights, the accounts, the groups, and the posts of the posts tab.
 */
export function followOthers(dispatch: AppDispatch) {
  let loadedAt = Date.now();
  return async () => {
    // Without `Math.abs`, a clock that a traveller sets back by some hours would keep the records fresh for as long.
    if (Math.abs(Date.now() - loadedAt) < FRESH_FOR) return dispatch(loadMissing());
    loadedAt = Date.now();
    dispatch(postsListUpdated([]));
    const loads = [getAccounts(true), getGroups(true), getWorkspaces(true), getUserProfile(true)];
    const results = await Promise.all([...loads.map(load => dispatch(load)), dispatch(loadMembers(true))]);
    // After an outage, the next return loads everything again. What the service refuses, it would refuse again.
    if (results.some(result => failed(result) && isOutage(result.payload))) loadedAt = 0;
  };
}

/** Whether the user is in that workspace, and not on the way to another one. */
export const staysIn = ({ auth, workspaces }: RootState, workspaceId: Id) =>
  workspaces.enteringId === undefined && sameId(workspaceId, auth.workspaceId);

/** Makes this workspace the current one, or shows why the service refuses. Tells whether it worked. */
export const makeCurrent =
  (workspaceId: Id, options?: { remount: boolean }): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const userId = getState().users.userProfile?.id ?? '';
    const isCurrent = wentThrough(await dispatch(updateWorkspaceId(userId, workspaceId, options)));
    if (isCurrent) dispatch(changeWorkspace());
    return isCurrent;
  };

/**
 * Switches to the workspace of what is about to be opened, and loads what its screens need, including the profile with
 * the user's rights there. Tells whether the user stays in that workspace once the loads have ended or their time is up.
 * `meanwhile` runs right after the switch, and is awaited together with the loads.
 */
export const followToWorkspace =
  (workspaceId: Id, meanwhile?: () => unknown): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!getState().users.userProfile || !(await dispatch(makeCurrent(workspaceId)))) return false;

    const loadRights = async () => {
      const isLoaded = await dispatch(loadWorkspacesAndProfile());
      // Otherwise the old workspace's rights would stay in force. With `remount` set, the app retries until both the
      // workspaces and the profile have loaded.
      if (!isLoaded && sameId(getState().auth.workspaceId, workspaceId)) dispatch(setRemount(true));
    };
    // Not the members, whom the main tabs load: few screens need them, and the user waits.
    const loads = [loadRights(), dispatch(getAccounts()), dispatch(getGroups()), dispatch(getLabels()), meanwhile?.()];
    await withinTime(LOAD_TIME_LIMIT, Promise.all(loads));
    return staysIn(getState(), workspaceId);
  };
