import type { AppThunk, RootState } from '@/core/hooks';
import { hasUnfinishedUploads } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { unusableMedia } from '@/foundation/rules/mediaProblems';
import type { PostAction } from '@/foundation/tables/postActions';
import { AppStrings, translate, type TextKey } from '@/i18n';
import { validatePost } from './validatePost';

/** The first thing that keeps "Next" from offering the ways to send the post. */
function obstacleOf(state: RootState): TextKey | undefined {
  const { facebook, tiktok, linkedin } = state.newPost.customizations;
  if (unusableMedia(state.newPost).length > 0) return AppStrings.NEW_POST_CANNOT_CONTINUE_WITH_ERRORS;
  if (hasUnfinishedUploads(state)) return AppStrings.NEW_POST_WAIT_FOR_MEDIA_PROCESSING;
  if (facebook?.type === 'carousel' && facebook.details?.type === 'reel') {
    return AppStrings.NEW_POST_CANNOT_POST_CAROUSEL_AS_REEL;
  }
  if (tiktok && !tiktok.details?.reminder) {
    const { privacy, hasDiscloseVideoContent, paid, promotional } = tiktok.details ?? {};
    if (!privacy) return AppStrings.NEW_POST_SELECT_TIKTOK_VIDEO_PRIVACY;
    if (hasDiscloseVideoContent && !paid && !promotional) return AppStrings.NEW_POST_SELECT_TIKTOK_PROMOTIONS;
  }
  return linkedin?.type === 'poll' && !linkedin.question ? AppStrings.NEW_POST_ADD_QUESTION_TO_POLL : undefined;
}

/** Whether the post is ready to be sent. If not, an error names the first obstacle. */
export const isReadyToSend = (): AppThunk<boolean> => (_dispatch, getState) => {
  const obstacle = obstacleOf(getState());
  if (obstacle) showError(translate(obstacle));
  return !obstacle;
};

/** Whether the post is valid for the action. If not, an error lists everything that is wrong. */
export const isValidFor =
  (action: PostAction): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const { customizations, selectedAccounts } = getState().newPost;
    const errors = validatePost(customizations, selectedAccounts, action, translate);
    if (errors.length > 0) showError(errors.map(error => `• ${error}`).join('\n'));
    return errors.length === 0;
  };
