import type { Id, Workspace } from '@/foundation/records';
import type { updateWorkspaceId } from '../actions/session';
import type { createWorkspace, getWorkspaces } from '../actions/workspaces';
import {
  CREATE_WORKSPACE,
  END_ONBOARDING,
  GET_THINGS_TO_DO,
  GET_WORKSPACES,
  UPDATE_WORKSPACE_ID,
} from '../actionTypes';
import { sliceReducer } from '../store/sliceReducer';

interface WorkspacesState {
  workspaces?: Workspace[];
  /**
   * The user has a workspace. The first one counts only once its creation screen closes: this flag would replace the
   * screen before the user has finished.
   */
  isOnboarded?: boolean;
  /** The user has entered the current workspace since the list was loaded, so the list may not have it yet. */
  mayLackCurrent?: boolean;
  /** The workspace that the user is switching to, until the service answers. */
  enteringId?: Id;
  getWorkspacesLoading?: boolean;
  createWorkspaceLoading?: boolean;
  getThingsToDoLoading?: boolean;
}

export const workspacesReducer = sliceReducer<WorkspacesState>({}, on => {
  on.loading('getWorkspacesLoading', GET_WORKSPACES);
  on.loading('createWorkspaceLoading', CREATE_WORKSPACE);
  on.loading('getThingsToDoLoading', GET_THINGS_TO_DO);

  on.success<typeof getWorkspaces>(GET_WORKSPACES, (state, { data }) => {
    const isMakingFirst = state.isOnboarded === false && Boolean(state.workspaces?.length);
    state.workspaces = data;
    state.isOnboarded = data.length > 0 && !isMakingFirst;
    delete state.mayLackCurrent;
  });
  on.request<typeof updateWorkspaceId>(UPDATE_WORKSPACE_ID, (state, _request, { workspaceId }) => {
    state.enteringId = workspaceId;
  });
  on.end(UPDATE_WORKSPACE_ID, state => {
    delete state.enteringId;
  });
  on.success(UPDATE_WORKSPACE_ID, state => {
    state.mayLackCurrent = true;
  });
  on.success<typeof createWorkspace>(CREATE_WORKSPACE, (state, { data }) => {
    (state.workspaces ??= []).push(data);
  });
  on.action(END_ONBOARDING, state => {
    if (state.workspaces?.length) state.isOnboarded = true;
  });
});
