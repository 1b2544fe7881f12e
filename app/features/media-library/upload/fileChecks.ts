import { mimeTypeOf } from '@/device/mimeTypes';
import type { PickedFile } from '@/device/types';
import type { MediaType } from '@/foundation/records';

export const isTooLarge = (size: number) => size >= 2 ** 31;

/** Nothing when it can't be told. */
export function findMimeType({ type, uri, name }: PickedFile) {
  const mimeType = type || (mimeTypeOf(uri) ?? mimeTypeOf(name));
  return mimeType?.includes('/') ? mimeType : undefined;
}

/** A document counts as a photo: the service makes pictures of it. */
export function getMediaType(mimeType: string): MediaType {
  const [family, format] = mimeType.toLowerCase().split('/');
  if (family === 'video') return 'video';
  return format === 'gif' ? 'gif' : 'photo';
}
