import type { AppThunk } from '@/core/hooks';
import { reportMessage } from '@/device/crashReports';
import { getFileSize } from '@/device/files';
import type { PickedFile } from '@/device/types';
import { showError } from '@/foundation/banners';
import type { UploadInfo } from '@/foundation/records';
import { nextClientId } from '@/foundation/utils/clientId';
import { onBehalfOf } from '../onBehalfOf';
import { findMimeType, getMediaType, isTooLarge } from './fileChecks';
import { uploadTexts } from './texts';
import type { UploadOrder } from './types';
import { UploadFailure } from './UploadFailure';
import { untilOnline } from './waiting';

function announce({ message, answer, afterTransfer }: UploadFailure, { type, size }: PickedFile) {
  if (afterTransfer && message !== uploadTexts.failed) showError(uploadTexts.failed, message);
  else showError(message);
  // Report nothing more: requests hold the token, and files and their errors tell local paths.
  const details = { status: answer?.status, text: answer?.text.slice(0, 1000), mimeType: type, size };
  reportMessage(afterTransfer ? 'Media upload fail on after response' : 'Media upload fail on error', details);
}

/**
 * Sends a file to the service and waits for the media that it makes of it, through its job if there is one.
 * A file of no known type or of 2 GiB is refused with a banner and no callback. Any other gets `onStart` and then
 * exactly one `onResponse` or `onError`, unless its owner aborts it or the user signs out.
 */
export const uploadFile =
  (order: UploadOrder): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      onBehalfOf(order.owner, async ({ signal, workspaceId }) => {
        const type = findMimeType(order.file);
        if (!type) return showError(uploadTexts.unsupported);
        // A file that can't be read fails further on, where its caller hears of it.
        const size = order.file.size || (await getFileSize(order.file.uri).catch(() => 0));
        if (signal.aborted) return;
        if (isTooLarge(size)) return showError(uploadTexts.tooLarge);

        const file = { ...order.file, type, size };
        let info: UploadInfo = {
          file,
          uploadId: nextClientId('upload'),
          workspaceId,
          uploaded: false,
          progress: 0,
          mediaType: getMediaType(type),
          failed: false,
          metadata: order.metadata,
        };
        order.onStart?.(info);

        const onChange = (change: Partial<UploadInfo>) => {
          const before = info;
          info = { ...info, ...change };
          if (info.progress !== before.progress && !signal.aborted) order.onProgress?.(info.progress, info);
        };
        // Waits for a connection first, as the browser also has to fetch the code for uploading.
        const outcome = await untilOnline(signal)
          .then(() => import('./deliver'))
          .then(({ deliver }) => deliver({ ...order, ...info, file, signal, onChange }, { dispatch, getState }))
          .catch(error => (error instanceof UploadFailure ? error : new UploadFailure()));

        if (signal.aborted) return;
        if (outcome instanceof UploadFailure) {
          order.onError(outcome.message, { ...info, progress: 100, failed: true });
          announce(outcome, file);
        } else {
          order.onResponse(outcome, { ...info, progress: 100, uploaded: true });
        }
      }),
    );
