import type { Media } from '@/foundation/records';
import { Thumbnail } from '@/kit';

export const previewOf = (media: readonly Media[] | null | undefined) =>
  media?.[0]?.thumbnail || media?.[0]?.thumbnails?.[0]?.small;

/** Without a picture it takes no room. */
export function PostPicture({ picture, size = 60 }: { picture: string | undefined; size?: number }) {
  return picture ? <Thumbnail picture={picture} size={size} /> : null;
}
