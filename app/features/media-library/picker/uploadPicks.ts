import type { AppThunk } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import type { PickedFile } from '@/device/types';
import { incrementSelectedMedia, newPostShareData } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import type { Provider, UploadInfo } from '@/foundation/records';
import { shareTypes } from '@/foundation/tables/mediaSources';
import { nextClientId } from '@/foundation/utils/clientId';
import { checkSelectedItems } from '@/foundation/utils/mediaMix';
import { AppStrings, translate } from '@/i18n';
import { onBehalfOf } from '../onBehalfOf';
import type { UploadCallbacks } from '../upload/types';
import { uploadTexts } from '../upload/texts';
import { uploadFile } from '../upload/uploadFile';
import { pickOnDevice, type DeviceSource, type Wanted } from './sources';
import type { Destination, UploadProps } from './types';

/** Tells whether the post can hold the picks together, and shows an error if not. Elsewhere any picks will do. */
export const checkPicks =
  (
    picks: readonly { type?: string }[],
    { fromLibrary, fromFollowUpComments }: Destination,
    page?: Provider,
  ): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { customizations, customizingProvider } = getState().newPost;
    if (fromLibrary || fromFollowUpComments) return true;
    if (checkSelectedItems(picks, shareTypes.type, customizations, page ?? customizingProvider)) return true;
    showError(translate(AppStrings.MEDIA_YOU_CANNOT_MIX_MEDIA));
    dispatch(newPostShareData(null));
    return false;
  };

/** Uploads all files of a pick at once, or none if they can't be in one post. The picker need not stay on screen. */
export const uploadPicks =
  (files: PickedFile[], props: UploadProps, page?: Provider): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { owner, fromLibrary, fromFollowUpComments, directUpload, onProgress, onResponse, onError } = props;
    const provider = page ?? getState().newPost.customizingProvider;
    if (!dispatch(checkPicks(files, props, provider))) return;

    const onStart: UploadCallbacks['onStart'] = uploadInfo => {
      // Not counted earlier: a file that the upload refuses never finishes, and the post would wait for it.
      if (!fromLibrary && !fromFollowUpComments) dispatch(incrementSelectedMedia());
      props.onStart?.(uploadInfo);
    };
    const order = { owner, metadata: { provider }, inLibrary: fromLibrary, directUpload };
    await Promise.all(
      files.map(file => dispatch(uploadFile({ ...order, file, onStart, onProgress, onResponse, onError }))),
    );
  };

/**
 * Lets the user pick files on the device, and uploads them. A phone closes its picker at once, and only then copies,
 * converts or fetches the files, which takes minutes for a long video. Meanwhile, the pick counts as an upload of its
 * own.
 */
export const pickAndUpload =
  (source: DeviceSource, wanted: Wanted, props: UploadProps): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const provider = getState().newPost.customizingProvider;
    const files = await dispatch(
      onBehalfOf(props.owner, async ({ signal, workspaceId, isWanted }) => {
        const pick: UploadInfo = {
          uploadId: nextClientId('upload'),
          workspaceId,
          file: { uri: '' },
          mediaType: 'video',
          progress: 100,
          uploaded: false,
          failed: false,
          isPick: true,
          metadata: { provider },
        };
        // A browser has the files at once, and may never tell of a cancelled dialog.
        const onOpen = isBrowser ? undefined : () => props.onStart?.(pick);
        const picked = await dispatch(pickOnDevice(source, { ...wanted, onOpen }));
        if (signal.aborted) return [];
        if (!isBrowser) props.onError('', pick);
        if (isWanted()) return picked;
        // A tapped reminder has led to another workspace than the one that they were picked for.
        if (picked.length > 0) showError(uploadTexts.failed);
        return [];
      }),
    );
    await dispatch(uploadPicks(files, props, provider));
  };
