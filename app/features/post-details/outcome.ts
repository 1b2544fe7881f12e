import { postsSetShouldRefreshPost } from '@/core/actions/posts';
import type { AppThunk } from '@/core/hooks';
import { wentThrough, type HttpAnswer, type RequestAction } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import type { Post } from '@/foundation/records';
import { translate, type TextKey } from '@/i18n';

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
