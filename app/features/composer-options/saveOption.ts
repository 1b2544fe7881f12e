import type { AppThunk } from '@/core/hooks';
import { wentThrough, type HttpAnswer, type RequestAction } from '@/core/request';
import { sendFor } from '@/core/whichWorkspace';
import { watchPost } from '@/features/composer-state';
import type { Id, Post } from '@/foundation/records';

/**
 * Sends the option of a saved post to the service at once, and shows a failure. The result tells whether the composer
 * may take over the option: always for a new post, but not after a failure or if it holds another post by then.
 */
export const saveOption =
  (
    edit: (postId: Id, accountId: Id) => RequestAction<HttpAnswer<Post>>,
    onSent?: () => void,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { editMode, customizations } = getState().newPost;
    const { id, account_id } = customizations.default;
    if (!editMode || id === undefined || account_id === undefined) return true;

    const isSamePost = dispatch(watchPost());
    const result = await dispatch(sendFor('composer', edit(id, account_id)));
    if (!wentThrough(result)) return false;
    onSent?.();
    return isSamePost();
  };
