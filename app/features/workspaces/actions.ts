import { emptyAccounts } from '@/core/actions/accounts';
import { changeWorkspace, workspaceLoading } from '@/core/actions/posts';
import { getUserProfile } from '@/core/actions/profile';
import { updateWorkspaceId } from '@/core/actions/session';
import { loadWorkspaceRecords, makeCurrent } from '@/core/actions/workspaceLoads';
import { createWorkspace, getWorkspaces } from '@/core/actions/workspaces';
import { failed, firstError, isUncertain, succeeded, type Result, type ResultOf } from '@/core/request';
import type { AppThunk } from '@/core/store/types';
import { showError } from '@/foundation/banners';
import type { Id } from '@/foundation/records';

/** For when the main tabs are open: they load the new workspace's records. Tells whether the switch was made. */
export const switchWorkspace = (workspaceId: Id) => makeCurrent(workspaceId, { remount: true });

/** For a user without a current workspace. The main tabs come when the reloaded profile names it. */
export const enterWorkspace =
  (workspaceId: Id): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!(await dispatch(makeCurrent(workspaceId)))) return;
    dispatch(workspaceLoading(true));
    const loads = [dispatch(getWorkspaces()), dispatch(loadWorkspaceRecords())];
    const profile = await dispatch(getUserProfile());
    await Promise.all(loads);
    dispatch(workspaceLoading(false));
    // Without the profile the chooser stays, as if the press had done nothing.
    if (failed(profile)) showError(firstError(profile));
  };

/** Makes a new workspace, in which the app works from then on. */
export const startWorkspace =
  (
    name: string,
    industry: string,
    picture?: { uri: string } | null,
  ): AppThunk<Promise<ResultOf<ReturnType<typeof createWorkspace>>>> =>
  async dispatch => {
    const result = await dispatch(createWorkspace(name, industry, picture));
    if (succeeded(result)) {
      dispatch(changeWorkspace());
      dispatch(emptyAccounts());
    }
    // The message tells the user to check whether the workspace was made, so the list must be up to date.
    if (isUncertain(result)) void dispatch(getWorkspaces(true));
    return result;
  };

/** Tells the service that the user now works in the workspace just created. */
export const settleInWorkspace =
  (workspaceId: Id): AppThunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const result = await dispatch(updateWorkspaceId(getState().users.userProfile?.id ?? '', workspaceId));
    const { users, workspaces } = getState();
    // A user who had a workspace returns to the main tabs, which would keep the rights of the old one. Any other user
    // goes on to the chooser, which loads the profile.
    if (succeeded(result) && workspaces.isOnboarded && users.userProfile?.workspace) void dispatch(getUserProfile());
    return result;
  };
