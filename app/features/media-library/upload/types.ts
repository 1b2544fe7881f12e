import type { UploadOwner } from '@/core/tusService';
import type { PickedFile } from '@/device/types';
import type { Media, UploadInfo } from '@/foundation/records';

/** A PDF becomes a list: one picture for each page. */
export type UploadedMedia = Media | Media[];

export interface UploadCallbacks {
  onStart?: (uploadInfo: UploadInfo) => void;
  /** With each new whole per cent. */
  onProgress?: (progress: number, uploadInfo: UploadInfo) => void;
  onResponse: (response: UploadedMedia, uploadInfo: UploadInfo) => void;
  /** The upload shows the text in a banner itself. */
  onError: (error: string, uploadInfo: UploadInfo) => void;
}

export interface UploadOrder extends UploadCallbacks {
  file: PickedFile;
  /** For whom it is, which also decides how the service keeps it. `tusService.abortUploadsOf` ends it. */
  owner: UploadOwner;
  /** Handed back in `uploadInfo`. */
  metadata?: UploadInfo['metadata'];
}
