import { getPost, postsListUpdated } from '@/core/actions/posts';
import { inWorkspace, isUncertain, succeeded, type ResultOf } from '@/core/request';
import { latestOf } from '@/core/saveOnLatest';
import type { AppThunk } from '@/core/store/types';
import type { Bulk, PostFailure, SelectedAccount, SubmissionPayload, Version } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { onLatest } from '@/foundation/rules/onLatest';
import { newPostUnselectAccounts } from './actions/accounts';
import {
  newPostResetAutoDelete,
  newPostResetFollowUpComments,
  newPostResetLocations,
  newPostResetPostOptions,
} from './actions/options';
import { newPostClearContent, newPostSetSaved } from './actions/post';
import { createPost, editPost, newPostSetFailures } from './actions/submission';
import { updateProcessingMedia } from './actions/uploads';
import { getEditedPlace, getEditedText, getPostWorkspace, watchPost } from './selectors';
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
    if (served.length > 0) dispatch(newPostUnselectAccounts(served));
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
    const result = await dispatch(createPost(bulk, traceOf(bulk, users.userProfile?.id, named)));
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

/** The parts that can be changed independently. The type belongs to the content that it describes. */
const partsOf = ({ text, title, url, labels, type, media, link, sublinks, question, options, duration }: Version) => ({
  text: text ?? '',
  title,
  url,
  labels: labels ?? [],
  content: { type, media, link, sublinks, question, options, duration },
});

/** What the last attempt to save sent, by the version that was edited. It may be saved although no answer came. */
const lastSent = new WeakMap<Version, Version>();

/** The edited post as it is to be sent: the parts that the user left alone hold what others have saved since. */
export const onLatestPost =
  <Edited extends Version & { id: number }>(edited: Edited): AppThunk<Promise<Edited>> =>
  async (dispatch, getState) => {
    const { postToBeEdited: shown } = getState().newPost;
    if (!shown) return edited;
    const latest = await dispatch(latestOf(inWorkspace(getPostWorkspace(getState()), getPost(edited.id)), shown));
    const known = [shown, lastSent.get(shown) ?? shown];
    lastSent.set(shown, edited);
    const { content, ...parts } = onLatest(known.map(partsOf), partsOf(edited), partsOf(latest));
    return { ...edited, ...parts, ...content };
  };

/** Sends the saved post that is being edited. Gives nothing, like a dropped call, when there is none. */
export const saveEditedPost =
  (): AppThunk<Promise<ResultOf<ReturnType<typeof editPost>>>> => async (dispatch, getState) => {
    const { editMode, customizations, customizingProvider, labels, postToBeEdited, selectedAccounts } =
      getState().newPost;
    const { id } = customizations.default;
    if (!editMode || id === undefined) return undefined;

    const version = customizations[customizingProvider] ?? customizations.default;
    const location = getEditedPlace(getState()) ?? (postToBeEdited?.location ? null : undefined);
    const isSamePost = dispatch(watchPost());
    const album_id = selectedAccounts[0]?.selectedAlbumId;
    const workspaceId = getPostWorkspace(getState());
    const edited = await dispatch(onLatestPost({ ...version, text: getEditedText(getState()), id, labels }));
    const result = await dispatch(inWorkspace(workspaceId, editPost(edited, location, album_id)));
    // The composer stays open if a push message has covered it: its post must not count as changed.
    if (succeeded(result) && isSamePost()) dispatch(newPostSetSaved({ ...version, labels, location, album_id }));
    return result;
  };
