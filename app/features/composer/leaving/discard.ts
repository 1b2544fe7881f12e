import { resetAITexts } from '@/core/actions/ai';
import type { AppThunk } from '@/core/hooks';
import { hasChanges, hasContent, newPostClear } from '@/features/composer-state';
import { flushEditors } from '@/features/text-editor';
import { confirm } from '@/foundation/dialogs';
import { AppStrings, translate } from '@/i18n';
import { clearAll } from '../accounts/selection';

/** Whether leaving loses nothing: neither the content of a new post, nor changes to a saved one. */
export const canLeave = (): AppThunk<boolean> => (_dispatch, getState) => {
  flushEditors();
  const { editMode, pick } = getState().newPost;
  if (pick) return false;
  return editMode ? !hasChanges(getState()) : !hasContent(getState());
};

export const discardPost = (): AppThunk => dispatch => {
  dispatch(newPostClear());
  // `newPostClear` keeps the delay between accounts and the selected group.
  dispatch(clearAll());
  dispatch(resetAITexts());
};

/** Asks the user whether to discard the new post, or the changes to a saved one. It discards nothing itself. */
export const confirmDiscard = (): AppThunk<Promise<boolean>> => (_dispatch, getState) => {
  const [title, message] = getState().newPost.editMode
    ? [AppStrings.NEW_POST_DISCARD_CHANGES, AppStrings.NEW_POST_DISCARD_CHANGES_CONFIRMATION]
    : [AppStrings.NEW_POST_DISCARD_POST, AppStrings.NEW_POST_DISCARD_POST_CONFIRMATION];
  return confirm(translate(title), translate(message), {
    text: translate(AppStrings.NEW_POST_DISCARD),
    style: 'destructive',
  });
};

/** Whether another post may take the place of this one. It asks the user only if something would be lost. */
export const mayDiscard = (): AppThunk<Promise<boolean>> => async dispatch =>
  dispatch(canLeave()) || dispatch(confirmDiscard());
