import { postsListUpdated } from '@/core/actions/posts';
import type { AppThunk } from '@/core/hooks';
import { isUncertain, succeeded, wentThrough } from '@/core/request';
import type { Send } from '@/core/whichWorkspace';
import type { DraftPrivacy } from '@/features/composer';
import {
  failuresOf,
  getIdea,
  hasUnfinishedUploads,
  newPostClearContent,
  sendEdited,
  traceOf,
  watchPost,
} from '@/features/composer-state';
import { flushEditors } from '@/features/text-editor';
import { showError, showSuccess } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';
import { createDraft, editDraft, getDrafts } from '../actions';
import { generateDraftPostParams } from './drafts';

/** Shows what stands in the way. */
export const isReadyToSave = (): AppThunk<boolean> => (_dispatch, getState) => {
  flushEditors();
  const { type, text } = getState().newPost.customizations.default;
  const isBlank = type === 'status' && !text;
  if (!isBlank && !hasUnfinishedUploads(getState())) return true;
  showError(
    translate(isBlank ? AppStrings.NEW_POST_DRAFTS_CANT_BE_BLANK : AppStrings.NEW_POST_WAIT_FOR_MEDIA_PROCESSING),
  );
  return false;
};

/** Shows how it went, and tells whether the idea is stored. */
export const saveNewDraft =
  (privacy: DraftPrivacy, send: Send): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const bulk = generateDraftPostParams(privacy, { default: getIdea(getState().newPost) });
    const isSamePost = dispatch(watchPost());
    const trace = traceOf(bulk, getState().users.userProfile?.id);
    const result = await send(createDraft(bulk, trace));
    if (succeeded(result) || isUncertain(result)) dispatch(postsListUpdated([privacy]));
    if (!wentThrough(result)) return false;

    const [failure] = failuresOf(bulk, result.payload.payload);
    if (failure) {
      showError(failure.message || translate(AppStrings.APP_REQUEST_FAILED));
      return false;
    }
    void dispatch(getDrafts(true));
    showSuccess(translate(AppStrings.NEW_POST_DRAFT_CREATED_SUCCESSFULLY));
    // The user may have left and begun another post while the job ran.
    if (isSamePost()) dispatch(newPostClearContent());
    return true;
  };

/** The same for an edit. The details and the lists take the saved idea from the result. */
export const saveEditedDraft = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { newPost } = getState();
  const idea = getIdea(newPost);
  if (idea.id === undefined) return false;
  const edited = { ...idea, id: idea.id, labels: newPost.labels };
  if (!wentThrough(await dispatch(sendEdited(edited, editDraft)))) return false;
  void dispatch(getDrafts(true));
  showSuccess(translate(AppStrings.NEW_POST_DRAFT_EDITED_SUCCESSFULLY));
  return true;
};
