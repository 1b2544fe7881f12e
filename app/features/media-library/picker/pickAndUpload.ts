import type { AppThunk } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import type { PickedFile } from '@/device/types';
import { incrementSelectedMedia } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import type { Provider, UploadInfo } from '@/foundation/records';
import { nextClientId } from '@/foundation/utils/clientId';
import { onBehalfOf } from '../onBehalfOf';
import { uploadTexts } from '../upload/texts';
import { uploadFile } from '../upload/uploadFile';
import { checkPicks, isForPost } from './checkPicks';
import { pickOnDevice, type DeviceSource } from './pickOnDevice';
import type { UploadProps, Wanted } from './types';

/**
 * Gives the files that the user picks, or none if the post or comment that they are for has been left. A phone closes
 * its picker at once, and only then copies, converts or fetches the files, which takes minutes for a long video. Until
 * the files are there, the pick itself counts as an upload.
 */
const awaitPick =
  (source: DeviceSource, props: UploadProps & Wanted, provider: Provider): AppThunk<Promise<PickedFile[]>> =>
  dispatch =>
    dispatch(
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
        const files = await dispatch(
          pickOnDevice(source, props, () => {
            // A browser has the files at once, and may never tell of a cancelled dialog.
            if (!isBrowser && !signal.aborted) props.onStart?.(pick);
          }),
        );
        if (signal.aborted) return [];
        if (!isBrowser) props.onError('', pick);
        if (isWanted()) return files;
        // A tapped reminder has led to another workspace than the one that they were picked for.
        if (files.length > 0) showError(uploadTexts.failed);
        return [];
      }),
    );

/** Uploads all files of a pick at once, or none if they can't be in one post. */
export const uploadPicks =
  (files: PickedFile[], props: UploadProps, provider: Provider): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!dispatch(checkPicks(files, props.owner, provider))) return;
    const onStart = (uploadInfo: UploadInfo) => {
      // Not counted earlier: a file that the upload refuses never starts.
      if (isForPost(props.owner)) dispatch(incrementSelectedMedia());
      props.onStart?.(uploadInfo);
    };
    await Promise.all(files.map(file => dispatch(uploadFile({ ...props, file, metadata: { provider }, onStart }))));
  };

/** Lets the user pick files on the device, and uploads them. The picker need not stay on screen. */
export const pickAndUpload =
  (source: DeviceSource, props: UploadProps & Wanted): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The version that was edited at the press gets the files, even if the user has turned to another one meanwhile.
    const provider = getState().newPost.customizingProvider;
    const files = await dispatch(awaitPick(source, props, provider));
    await dispatch(uploadPicks(files, props, provider));
  };
