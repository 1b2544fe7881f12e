import type { AppThunk } from '@/core/hooks';
import { isIOS } from '@/device/platform';
import type { SharedContent } from '@/device/types';
import {
  clearSelectedAccounts,
  newPostAddLink,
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
  ({ entries }: SharedContent): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { users, newPost } = getState();
    const [first] = entries;
    if (!users.userProfile?.post_actions || !first?.data) return false;

    if (first.mimeType === 'text/plain') {
      const edited = newPost.customizations[newPost.customizingProvider];
      dispatch(newPostClearContent());
      if (!isIOS) dispatch(clearSelectedAccounts());
      dispatch(newPostSetText(first.data));
      const link = edited?.type === 'status' && checkLink(first.data, edited.blackListedLinks);
      if (link) void dispatch(newPostAddLink(link));
    } else if (/^(image|video)\//.test(first.mimeType)) {
      dispatch(newPostClearContent());
      if (isIOS) dispatch(clearSelectedAccounts());
      dispatch(newPostShareData(entries));
    }
    return true;
  };
