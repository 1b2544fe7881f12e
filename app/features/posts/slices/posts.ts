import type { workspaceLoading } from '@/core/actions/posts';
import { CHANGE_WORKSPACE, WORKSPACE_IS_LOADING } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Account, Id, Post, PostFailure, PostsPage } from '@/foundation/records';

export interface PostsState {
  posts?: PostsPage;
  /** Future recycles, which the calendars show beside the posts. */
  predictions?: PostsPage;
  scheduledPosts?: PostsPage;
  /** The filter bar's choice, in the order in which it was made. */
  selectedAccounts: Account[];
  selectedLabels: Id[];
  /** The post as the service returned it after the last action on it. */
  shouldRefreshPost: Post | null;
  /** Of the last "publish now". */
  failures: PostFailure | false;
  deleted_ids?: Id[];
  /** The last published post that was deleted on its network. */
  destroyed_id?: Id;
  /** A workspace switch is reloading the workspace's data. */
  workspaceLoading: boolean;
  postsLoading?: boolean;
  predictionsLoading?: boolean;
  scheduledPostsLoading?: boolean;
  postLoading?: boolean;
  notesLoading?: boolean;
  addNoteLoading?: boolean;
  editNoteLoading?: boolean;
  postApproveLoading?: boolean;
  postDeclineLoading?: boolean;
  postDeleteLoading?: boolean;
  postNowLoading?: boolean;
}

const initialState: PostsState = {
  workspaceLoading: false,
  selectedAccounts: [],
  selectedLabels: [],
  failures: false,
  shouldRefreshPost: null,
};

export const postsReducer = sliceReducer(initialState, on => {
  on.action(CHANGE_WORKSPACE, () => initialState);
  on.workspaceLeft(() => initialState);
  on.action<typeof workspaceLoading>(WORKSPACE_IS_LOADING, (state, payload) => {
    state.workspaceLoading = payload.workspaceLoading;
  });
});
