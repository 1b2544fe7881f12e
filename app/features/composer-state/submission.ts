import { postsListUpdated } from '@/core/actions/posts';
import { isUncertain, succeeded, type ResultOf } from '@/core/request';
import type { AppThunk } from '@/core/store/types';
import type { Bulk, PostFailure, SelectedAccount, SubmissionPayload } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { newPostUnselectAccounts } from './actions/accounts';
import {
  newPostResetAutoDelete,
  newPostResetFollowUpComments,
  newPostResetLocations,
  newPostResetPostOptions,
} from './actions/options';
import { newPostClearContent } from './actions/post';
import { createPost, newPostSetFailures } from './actions/submission';
import { updateProcessingMedia } from './actions/uploads';
import { watchPost } from './selectors';
import { traceOf } from './traceOf';

/** The accounts that a completed job could not serve. */
export function failuresOf(
  bulk: { posts: readonly { id: string }[] },
  payload: SubmissionPayload | undefined,
): PostFailure[] {
  if (Array.isArray(payload)) return payload.flatMap(entry => entry.failure ?? []);
  return bulk.posts.flatMap(({ id }) => payload?.failures?.[id] ?? []);
}

const readyForNextPost =
  (accounts: readonly SelectedAccount[]): AppThunk =>
  (dispatch, getState) => {
    dispatch(newPostClearContent(getState().groups.selectedGroup?.delay));
    dispatch(newPostResetPostOptions(accounts));
    dispatch(newPostResetLocations(accounts.map(({ id }) => id)));
  };

/** So that sending again creates only the posts that are missing. */
const keepFailedAccounts =
  (accounts: readonly SelectedAccount[], failures: PostFailure[]): AppThunk =>
  dispatch => {
    const served = accounts
      .map(({ id }) => id)
      .filter(id => !failures.some(({ account_id }) => sameId(account_id, id)));
    if (served.length > 0) dispatch(newPostUnselectAccounts(served, true));
    dispatch(newPostResetLocations(served));
    dispatch(newPostResetAutoDelete(served));
    dispatch(newPostResetFollowUpComments(served));
    dispatch(newPostSetFailures(failures));
  };

interface Submitted {
  /** If it has failed, the composer is as it was. */
  result: ResultOf<ReturnType<typeof createPost>>;
  /** The accounts that have failed although the result is a success. */
  failures: PostFailure[];
}

/** Creates the posts. Afterwards the composer is empty, or holds the post for the accounts that have failed. */
export const submitPost =
  (bulk: Bulk): AppThunk<Promise<Submitted>> =>
  async (dispatch, getState) => {
    const { auth, newPost, users } = getState();
    const isSamePost = dispatch(watchPost());
    const named = newPost.selectedAccounts.filter(({ id }) => bulk.posts[0]?.accounts?.some(one => one.id === id));
    // A later post may say the same: "Goal!" is no repeat of the last one.
    const trace = { ...traceOf(bulk, users.userProfile?.id, named), occasion: newPost.postSerial };
    const result = await dispatch(createPost(bulk, trace));
    if (succeeded(result) || isUncertain(result)) {
      dispatch(postsListUpdated([bulk.url === 'publish' ? 'published' : bulk.state]));
    }
    if (!succeeded(result)) return { result, failures: [] };

    const failures = failuresOf(bulk, result.payload.payload);
    // A share can replace the post, and a push message the workspace, while the job runs.
    if (!isSamePost()) return { result, failures };
    const accounts = sameId(auth.workspaceId, getState().auth.workspaceId) ? newPost.selectedAccounts : [];
    dispatch(updateProcessingMedia(0, 0));
    dispatch(failures.length > 0 ? keepFailedAccounts(accounts, failures) : readyForNextPost(accounts));
    return { result, failures };
  };
