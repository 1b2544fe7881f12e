import type { AppThunk } from '@/core/hooks';
import { mayCompose } from '@/core/mayCompose';
import { isIOS } from '@/device/platform';
import type { SharedContent } from '@/device/types';
import {
  clearSelectedAccounts,
  getEditedVersion,
  newPostAddLink,
  newPostClear,
  newPostClearContent,
  newPostSetText,
  newPostShareData,
} from '@/features/composer-state';
import { checkLink } from '@/foundation/utils/links';

/**
 * Fills the composer with what another app has shared, and tells whether the composer is to open. Android unselects
 * the accounts for a text and keeps them for media; iOS does the opposite.
 */
export const initShare =
  ({ entries }: SharedContent): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const [first] = entries;
    if (!first?.data) return false;
    if (!mayCompose(getState())) return false;

    const isText = first.mimeType === 'text/plain';
    if (!isText && !/^(image|video)\//.test(first.mimeType)) return true;
    // The composer may be open, with a post that is not finished.
    const { mayDiscard } = await import('@/features/composer/leaving/discard');
    if (!(await dispatch(mayDiscard()))) return false;
    // A share starts a new post. Clearing only the content would leave the edit mode on, with no post to save.
    if (getState().newPost.editMode) dispatch(newPostClear());

    const edited = getEditedVersion(getState());
    const keepsAccounts = isText === isIOS;
    if (!keepsAccounts) dispatch(clearSelectedAccounts());
    dispatch(newPostClearContent(keepsAccounts ? getState().groups.selectedGroup?.delay : undefined));

    if (isText) {
      dispatch(newPostSetText(first.data));
      const link = edited.type === 'status' && checkLink(first.data, edited.blackListedLinks);
      if (link) void dispatch(newPostAddLink(link));
    } else dispatch(newPostShareData(entries));
    return true;
  };
