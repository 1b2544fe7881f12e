import { resetAITexts } from '@/core/actions/ai';
import type { AppThunk } from '@/core/hooks';
import { hasChanges, hasContent, newPostClear } from '@/features/composer-state';
import { flushEditors } from '@/features/text-editor';
import { confirm } from '@/foundation/dialogs';
import { AppStrings, translate } from '@/i18n';
import { clearAll } from '../accounts/selection';

/** Whether nothing would be lost: of a new post its content, and of a saved one the changes. */
export const canLeave = (): AppThunk<boolean> => (_dispatch, getState) => {
  flushEditors();
  const { editMode, pick } = getState().newPost;
  if (pick) return false;
  return editMode ? !hasChanges(getState()) : !hasContent(getState());
};

export const discardPost = (): AppThunk => dispatch => {
  dispatch(newPostClear());
  // A clear keeps the wait between the accounts, and the chosen group.
  dispatch(clearAll());
  dispatch(resetAITexts());
};

/** Asks whether the post that is written, or the changes to a saved one, may go. It discards nothing itself. */
export const confirmDiscard = (): AppThunk<Promise<boolean>> => (_dispatch, getState) => {
  const [title, message] = getState().newPost.editMode
    ? [AppStrings.NEW_POST_DISCARD_CHANGES, AppStrings.NEW_POST_DISCARD_CHANGES_CONFIRMATION]
    : [AppStrings.NEW_POST_DISCARD_POST, AppStrings.NEW_POST_DISCARD_POST_CONFIRMATION];
  return confirm(translate(title), translate(message), {
    text: translate(AppStrings.NEW_POST_DISCARD),
    style: 'destructive',
  });
};
