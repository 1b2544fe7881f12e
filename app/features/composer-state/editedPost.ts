// A saved post can only be sent as a whole. Sent as it was shown, it would take back what others have saved since.
import { getPost } from '@/core/actions/posts';
import { failed, isUnanswered, succeeded, type HttpAnswer, type RequestAction, type Result } from '@/core/request';
import type { AppThunk } from '@/core/store/types';
import { getWorkspaceOf, inWorkspace } from '@/core/whichWorkspace';
import { showError } from '@/foundation/banners';
import type { Post, Version } from '@/foundation/records';
import { onLatest } from '@/foundation/rules/onLatest';
import { isEditable } from '@/foundation/rules/postState';
import { isSame } from '@/foundation/utils/isSame';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, translate } from '@/i18n';
import { newPostSetSaved, newPostSetUnsure } from './actions/post';
import { editPost } from './actions/submission';
import { getEditedPlace, getEditedText, getEditedVersion, watchPost } from './selectors';

/** The service may leave out an empty text and an empty list of labels, which would then seem to be the user's change. */
const completed = (post: Version): Version => ({ ...post, text: post.text ?? '', labels: post.labels ?? [] });

/** The `latest` post with the fields, and the single details, that have changed since it was opened. */
function withChanges(opened: Version, edited: Version, latest: Version): Version {
  const shown = completed(opened);
  const changed = Object.entries(edited).filter(([field, value]) => !isSame(shown[field as keyof Version], value));
  const changes: Partial<Version> = Object.fromEntries(changed);
  // A colleague may have made a video's post of it meanwhile.
  if ('media' in changes) changes.type = edited.type;
  const details = onLatest(opened.details ?? {}, edited.details ?? {}, latest.details ?? {});
  // A long text on X needs a long post.
  if (edited.details?.type === 'long_post') details.type = 'long_post';
  return { ...completed(latest), ...changes, details };
}

/** Sends the edited post: as the service has it now, with the user's changes. Shows why if it can't be edited any more. */
export const sendEdited =
  (
    edited: Version & { id: number },
    request: (post: Version & { id: number }) => RequestAction<HttpAnswer<Post>>,
  ): AppThunk<Promise<Result<HttpAnswer<Post>>>> =>
  async (dispatch, getState) => {
    const {
      postToBeEdited: opened = edited,
      isUnsure,
      selectedAccounts: [account],
    } = getState().newPost;
    const workspaceId = getWorkspaceOf(getState(), 'composer');
    const isSamePost = dispatch(watchPost());
    const load = await dispatch(inWorkspace(workspaceId, getPost(edited.id)));
    // Who has left the composer meanwhile was asked, and gives the changes up. The editor of an idea, which has no account,
    // asks nothing.
    if (account && !isSamePost()) return undefined;
    if (!succeeded(load)) return load;
    const latest = load.payload.data;
    // Sent as a whole after a save without an answer, the post can also take back what that one may have changed.
    const post = isUnsure ? edited : { ...withChanges(opened, edited, latest), id: edited.id };
    // It may have gone out meanwhile. Its network then takes no other media, and perhaps no edit at all: the save would
    // change only the service's record.
    const hasGoneOut = latest.post_link && !opened.post_link;
    if (!isEditable({ ...latest, account }) || (hasGoneOut && !isSame(opened.media, edited.media))) {
      const provider = humanizeSocialNetworkName(account?.provider);
      showError(translate(AppStrings.POST_DETAILS_EDITING_NOT_SUPPORTED, { provider }));
      return undefined;
    }
    const result = await dispatch(inWorkspace(workspaceId, request(post)));
    if (!isSamePost()) return result;
    // The composer stays open if something was changed meanwhile.
    if (succeeded(result)) dispatch(newPostSetSaved(edited));
    if (failed(result) && isUnanswered(result.payload)) dispatch(newPostSetUnsure());
    return result;
  };

/** Saves the edited post from the composer. Gives nothing, like a dropped call, when there is none. */
export const saveEditedPost = (): AppThunk<Promise<Result<HttpAnswer<Post>>>> => async (dispatch, getState) => {
  const { editMode, customizations, labels, postToBeEdited, isUnsure, selectedAccounts } = getState().newPost;
  const { id } = customizations.default;
  if (!editMode || id === undefined) return undefined;
  const edited = {
    ...getEditedVersion(getState()),
    id,
    text: getEditedText(getState()),
    labels,
    location: getEditedPlace(getState()) ?? (postToBeEdited?.location || isUnsure ? null : undefined),
    album_id: selectedAccounts[0]?.selectedAlbumId,
  };
  return dispatch(sendEdited(edited, post => editPost(post, post.location, post.album_id)));
};
