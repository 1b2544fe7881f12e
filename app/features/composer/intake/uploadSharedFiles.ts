import type { AppThunk } from '@/core/hooks';
import { isIOS } from '@/device/platform';
import type { LocalFile } from '@/device/types';
import { mayChangeMedia, newPostShareData, postUploadCallbacks } from '@/features/composer-state';
import { uploadFile } from '@/features/media-library';
import { showError } from '@/foundation/banners';
import { checkIfMimeTypeIsAllowed, checkSelectedItems } from '@/foundation/utils/mediaMix';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, translate } from '@/i18n';

const refuseMix = () => showError(translate(AppStrings.MEDIA_YOU_CANNOT_MIX_MEDIA));

/** Starts the uploads of all that waits in `shareData`, side by side. */
export const uploadSharedFiles = (): AppThunk => (dispatch, getState) => {
  const { shareData, customizations, customizingProvider: provider } = getState().newPost;
  if (!shareData) return;
  dispatch(newPostShareData(null));
  if (isIOS && !checkSelectedItems(shareData, 'mimeType', customizations, provider)) return refuseMix();

  for (const { data: uri, mimeType } of shareData) {
    void dispatch(
      uploadFile({
        file: { uri, name: uri.slice(uri.lastIndexOf('/') + 1), type: mimeType },
        owner: 'composer',
        metadata: { provider },
        ...postUploadCallbacks(dispatch),
      }),
    );
  }
};

/** Pictures that were pasted into the text, or came from the keyboard. */
export const pasteImages =
  (files: readonly LocalFile[]): AppThunk =>
  (dispatch, getState) => {
    const { newPost } = getState();
    const { customizations, customizingProvider } = newPost;
    // Its network takes no other media.
    if (!mayChangeMedia(newPost)) {
      const provider = humanizeSocialNetworkName(customizingProvider);
      return showError(translate(AppStrings.POST_DETAILS_EDITING_NOT_SUPPORTED, { provider }));
    }
    const fits =
      files.every(({ type }) => checkIfMimeTypeIsAllowed(type, customizations, customizingProvider)) &&
      checkSelectedItems(files, 'type', customizations, customizingProvider);
    if (!fits) return refuseMix();
    dispatch(newPostShareData(files.map(({ uri, type }) => ({ data: uri, mimeType: type }))));
  };
