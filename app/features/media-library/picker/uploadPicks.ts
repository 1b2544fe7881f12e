import type { AppThunk } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import { incrementSelectedMedia, newPostShareData } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { shareTypes } from '@/foundation/tables/mediaSources';
import { checkSelectedItems } from '@/foundation/utils/mediaMix';
import { AppStrings, translate } from '@/i18n';
import type { UploadCallbacks } from '../upload/types';
import { uploadFile } from '../upload/uploadFile';
import type { Destination, UploadProps } from './types';

/** Tells whether the picks can be in the post together, and says so when not. Only a post has media to mix with. */
export const checkPicks =
  (picks: readonly { type?: string }[], { fromLibrary, fromFollowUpComments }: Destination): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { customizations, customizingProvider } = getState().newPost;
    if (fromLibrary || fromFollowUpComments) return true;
    if (checkSelectedItems(picks, shareTypes.type, customizations, customizingProvider)) return true;
    showError(translate(AppStrings.MEDIA_YOU_CANNOT_MIX_MEDIA));
    dispatch(newPostShareData(null));
    return false;
  };

/** Uploads all files of a pick at once, or none if they can't be in one post. The picker need not stay on screen. */
export const uploadPicks =
  (files: PickedFile[], props: UploadProps): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { owner, fromLibrary, fromFollowUpComments, directUpload, onProgress, onResponse, onError } = props;
    if (!dispatch(checkPicks(files, props))) return;

    const provider = getState().newPost.customizingProvider;
    const onStart: UploadCallbacks['onStart'] = uploadInfo => {
      // Only now: a file that the upload refuses never finishes, and the post would wait for it.
      if (!fromLibrary && !fromFollowUpComments) dispatch(incrementSelectedMedia());
      props.onStart?.(uploadInfo);
    };
    const order = { owner, metadata: { provider }, inLibrary: fromLibrary, directUpload };
    await Promise.all(
      files.map(file => dispatch(uploadFile({ ...order, file, onStart, onProgress, onResponse, onError }))),
    );
  };
