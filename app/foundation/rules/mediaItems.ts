import type { UploadPlaceholder, VersionMedia } from '../records';
import { sameId } from './ids';

/** The service may answer an upload with a record that has no id: only `uploadInfo` tells what is still on its way. */
export const isUploading = (item: VersionMedia): item is UploadPlaceholder => item.uploadInfo?.uploaded === false;

/** The service doesn't store GIFs from the search or the pictures of links: their "external" ids are not unique. */
const ownIdOf = ({ id }: VersionMedia) => (String(id).startsWith('external') ? undefined : id);

export function isSameItem(item: VersionMedia, wanted: VersionMedia) {
  if (isUploading(wanted)) return item.uploadInfo?.uploadId === wanted.uploadInfo.uploadId;
  const [one, other] = [ownIdOf(item), ownIdOf(wanted)];
  // A library item may get its id only when its list is loaded again.
  return one == null || other == null ? item.path === wanted.path : sameId(one, other);
}
