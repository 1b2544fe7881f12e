import type { UploadPlaceholder, VersionMedia } from '../records';
import { sameId } from './ids';

/** The service may answer an upload with a record that has no id: only `uploadInfo` tells what is still on its way. */
export const isUploading = (item: VersionMedia): item is UploadPlaceholder =>
  item.uploadInfo !== undefined && !item.uploadInfo.uploaded;

export function isSameItem(item: VersionMedia, wanted: VersionMedia) {
  if (isUploading(wanted)) return item.uploadInfo?.uploadId === wanted.uploadInfo.uploadId;
  // GIFs and the pictures of links never reach the service, and share their ids.
  const hasOwnId = wanted.id != null && !String(wanted.id).startsWith('external');
  return hasOwnId ? sameId(item.id, wanted.id) : item.path === wanted.path;
}
