import { postsSetShouldRefreshPost } from '@/core/actions/posts';
import type { AppThunk } from '@/core/hooks';
import { failed, firstError, succeeded, type HttpAnswer, type RequestAction, type Result } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import type { Post } from '@/foundation/records';
import { AppStrings, translate, type TextKey, type TextValues } from '@/i18n';

/** Whether a change went through. A failure is shown: by the given text, else by the service's. */
export function wentThrough<Given extends Result>(
  result: Given,
  failure?: TextKey,
): result is Extract<Given, { type: `${string}_SUCCESS` }> {
  if (failed(result)) showError(failure ? translate(failure) : firstError(result));
  return succeeded(result);
}

/** Sends a change, hands the changed post to the screens and lists, and tells whether it went through. */
export const changePost =
  (change: RequestAction<HttpAnswer<Post>>, success?: TextKey): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const result = await dispatch(change);
    if (!wentThrough(result)) return false;
    dispatch(postsSetShouldRefreshPost(result.payload.data));
    if (success) showSuccess(translate(success));
    return true;
  };

export const confirmDeletion = (title: TextKey, message: TextKey, values?: TextValues) =>
  confirm(translate(title), translate(message, values), {
    text: translate(AppStrings.PLACEHOLDERS_DELETE),
    style: 'destructive',
  });
