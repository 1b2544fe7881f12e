import type { AppThunk } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import { incrementSelectedMedia, newPostShareData } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { shareTypes } from '@/foundation/tables/mediaSources';
import { checkSelectedItems } from '@/foundation/utils/mediaMix';
import { AppStrings, translate } from '@/i18n';
import type { UploadCallbacks, UploadOrder } from '../upload/types';
import { uploadFile } from '../upload/uploadFile';

export interface UploadProps extends UploadCallbacks, Pick<UploadOrder, 'owner' | 'directUpload'> {
  /** The files go into the library, and need not fit the post. */
  fromLibrary?: boolean;
  /** The files are for a comment, and don't count as the post's. */
  fromFollowUpComments?: boolean;
}

/** Uploads all files of a pick at once, or none if they can't be in one post. The picker need not stay on screen. */
export const uploadPicks =
  (files: PickedFile[], props: UploadProps): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { owner, fromLibrary, fromFollowUpComments, directUpload, onProgress, onResponse, onError } = props;
    const { customizations, customizingProvider: provider } = getState().newPost;
    if (!fromLibrary && !checkSelectedItems(files, shareTypes.type, customizations, provider)) {
      showError(translate(AppStrings.MEDIA_YOU_CANNOT_MIX_MEDIA));
      return void dispatch(newPostShareData(null));
    }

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
