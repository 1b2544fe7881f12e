import { resetAITexts } from '@/core/actions/ai';
import type { AppThunk } from '@/core/hooks';
import { newPostClear } from '@/features/composer-state';
import { flushEditors } from '@/features/text-editor';
import { confirm } from '@/foundation/dialogs';
import { versionEntries } from '@/foundation/rules/versions';
import { AppStrings, translate } from '@/i18n';

/** Whether no version holds anything that could be lost. A post kind alone is no content. */
export const canLeave = (): AppThunk<boolean> => (_dispatch, getState) => {
  flushEditors();
  return !versionEntries(getState().newPost.customizations).some(([, { text, link, media }]) => text || link || media);
};

export const discardPost = (): AppThunk => dispatch => {
  dispatch(newPostClear());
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
