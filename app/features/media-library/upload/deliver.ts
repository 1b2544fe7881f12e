import { longPoll } from '@/core/actions/jobs';
import { failed, firstError, parseBody, succeeded } from '@/core/request';
import type { StoreAccess } from '@/core/store/types';
import type { TransferAnswer } from '@/device/types';
import type { Id, UploadInfo } from '@/foundation/records';
import { sortOutMedia } from '../sortOutMedia';
import { Connection } from './Connection';
import { openFile } from './FileSource';
import { uploadTexts } from './texts';
import { sendFile } from './sendFile';
import type { UploadedMedia, UploadOrder } from './types';
import { UploadFailure } from './UploadFailure';
import { untilOnline } from './waiting';

interface Delivery extends Pick<UploadOrder, 'file' | 'owner'>, Pick<UploadInfo, 'uploadId' | 'workspaceId'> {
  signal: AbortSignal;
  onChange: (change: Partial<UploadInfo>) => void;
}

function mediaIn(body: unknown, answer: TransferAnswer): UploadedMedia {
  const { media, errors } = sortOutMedia(body);
  if (!media[0]) throw new UploadFailure(errors[0], answer, true);
  return Array.isArray(body) ? media : media[0];
}

async function resultOf(
  answer: TransferAnswer,
  { workspaceId, signal }: Delivery,
  { dispatch }: StoreAccess,
): Promise<UploadedMedia> {
  const body = parseBody(answer.text);
  const jobId = (body as { job_id?: Id } | null | undefined)?.job_id;
  if (!jobId) return mediaIn(body, answer);

  let result = await dispatch(longPoll(jobId, workspaceId));
  // Polls give up after five minutes offline. The service keeps the media, but what the camera took is nowhere else.
  while (failed(result) && !result.payload && (await untilOnline(signal)) && !signal.aborted) {
    result = await dispatch(longPoll(jobId, workspaceId));
  }
  if (succeeded(result)) return mediaIn(result.payload.data, answer);
  throw new UploadFailure(firstError(result, uploadTexts.failed), answer, true);
}

/** From the file on the device to the service's records. Throws when it has failed or was aborted. */
export async function deliver(delivery: Delivery, app: StoreAccess): Promise<UploadedMedia> {
  const { file, owner, uploadId, workspaceId, signal, onChange } = delivery;
  const source = await openFile(file, uploadId);
  try {
    onChange({ file: { ...file, uri: source.uri } });
    const answer = await sendFile({
      connection: new Connection(app, workspaceId, file.type),
      source,
      metadata: {
        filename: file.name,
        filetype: file.type,
        in_library: owner === 'mediaLibrary',
        direct_upload: owner !== 'mediaLibrary' && owner !== 'composer',
      },
      onProgress: progress => onChange({ progress }),
      signal,
    });
    return await resultOf(answer, delivery, app);
  } finally {
    // Not before the job has ended: until then the tile shows this file.
    await source.close();
  }
}
