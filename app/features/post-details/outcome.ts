import { getPost } from '@/core/actions/posts';
import type { AppThunk } from '@/core/hooks';
import { wentThrough, type HttpAnswer, type RequestAction } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import type { Post } from '@/foundation/records';
import { translate, type TextKey } from '@/i18n';

/**
 * The post as the service has it now. A change that sends the whole record must start from this one: with the post on
 * the screen, it would undo what others have changed since that was loaded.
 */
export const getLatest =
  ({ id, account }: Post): AppThunk<Promise<Post | undefined>> =>
  async dispatch => {
    const result = await dispatch(getPost(id, false));
    return wentThrough(result) ? { ...result.payload.data, account } : undefined;
  };

/** Sends a change, and tells whether it went through. */
export const changePost =
  (change: RequestAction<HttpAnswer<Post>>, success?: TextKey): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const result = await dispatch(change);
    if (!wentThrough(result)) return false;
    if (success) showSuccess(translate(success));
    return true;
  };
