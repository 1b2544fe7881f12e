import type { AppThunk } from '@/core/hooks';
import type { UploadOwner } from '@/core/tusService';
import { newPostShareData } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import type { Provider } from '@/foundation/records';
import { shareTypes } from '@/foundation/tables/mediaSources';
import { checkSelectedItems } from '@/foundation/utils/mediaMix';
import { AppStrings, translate } from '@/i18n';

/** A cover belongs to a medium of the post. */
export const isForPost = (owner: UploadOwner) => owner === 'composer' || owner === 'cover';

/**
 * Tells whether the post can hold the picks together, and shows an error if not. Picks for a comment or the library
 * always pass. `provider` names the version that gets them, if that isn't the edited one.
 */
export const checkPicks =
  (picks: readonly { type?: string }[], owner: UploadOwner, provider?: Provider): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { customizations, customizingProvider } = getState().newPost;
    if (!isForPost(owner)) return true;
    if (checkSelectedItems(picks, shareTypes.type, customizations, provider ?? customizingProvider)) return true;
    showError(translate(AppStrings.MEDIA_YOU_CANNOT_MIX_MEDIA));
    dispatch(newPostShareData(null));
    return false;
  };
