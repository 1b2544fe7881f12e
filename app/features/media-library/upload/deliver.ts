import { longPoll } from '@/core/actions/jobs';
import { failed, firstError, parseBody, succeeded } from '@/core/request';
import type { StoreAccess, ThunkServices } from '@/core/store/types';
import type { TransferAnswer } from '@/device/types';
import type { Id, UploadInfo } from '@/foundation/records';
import { sortOutMedia } from '../sortOutMedia';
import { Connection } from './Connection';
import { isTooLarge } from './fileChecks';
import { openFile } from './FileSource';
import { uploadTexts } from './texts';
import { sendFile } from './sendFile';
import type { UploadedMedia, UploadOrder } from './types';
import { UploadFailure } from './UploadFailure';
import { untilOnline } from './waiting';

interface Delivery
  extends Pick<UploadOrder, 'file' | 'inLibrary' | 'directUpload'>, Pick<UploadInfo, 'uploadId' | 'workspaceId'> {
  signal: AbortSignal;
  onChange: (change: Partial<UploadInfo>) => void;
}

type App = StoreAccess & ThunkServices;

function mediaIn(body: unknown, answer: TransferAnswer): UploadedMedia {
  const { media, errors } = sortOutMedia(body);
  if (!media[0]) throw new UploadFailure(errors[0], answer, true);
  return Array.isArray(body) ? media : media[0];
}

async function resultOf(answer: TransferAnswer, delivery: Delivery, app: App): Promise<UploadedMedia> {
  const body = parseBody(answer.text);
  const jobId = (body as { job_id?: Id } | null | undefined)?.job_id;
  if (!jobId) return mediaIn(body, answer);

  const { workspaceId, signal } = delivery;
  const result = await app.dispatch(longPoll(jobId, workspaceId));
  if (succeeded(result)) return mediaIn(result.payload.data, answer);
  // Polls give up after some minutes without an answer, but the service keeps the job's result.
  const wasOffline = failed(result) && !result.payload && (await untilOnline(signal));
  if (wasOffline && !signal.aborted) return resultOf(answer, delivery, app);
  throw new UploadFailure(firstError(result, uploadTexts.failed), answer, true);
}

/** From the file on the device to the service's records. Throws when it has failed or was aborted. */
export async function deliver(delivery: Delivery, app: App): Promise<UploadedMedia> {
  const { file, uploadId, workspaceId, inLibrary = false, directUpload = false, signal, onChange } = delivery;
  const source = await openFile(file, uploadId);
  try {
    if (isTooLarge(source.size)) throw new UploadFailure(uploadTexts.tooLarge);
    onChange({ file: { ...file, uri: source.uri } });
    const answer = await sendFile({
      connection: new Connection(app, workspaceId, file.type),
      source,
      metadata: { filename: file.name, filetype: file.type, in_library: inLibrary, direct_upload: directUpload },
      onProgress: progress => onChange({ progress }),
      signal,
    });
    return await resultOf(answer, delivery, app);
  } finally {
    // Not before the job has ended: until then the tile shows this file.
    await source.close();
  }
}
