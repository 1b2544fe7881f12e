import { Image } from '@/device/image';
import type { Media } from '@/foundation/records';
import { normalize, radii, useTheme } from '@/foundation/theme';

export const previewOf = (media: readonly Media[] | null | undefined) =>
  media?.[0]?.thumbnail || media?.[0]?.thumbnails?.[0]?.small;

/** A post's picture as a small square. Without one, nothing. */
export function Thumbnail({ picture, size = 60 }: { picture: string | undefined; size?: number }) {
  const colors = useTheme();
  if (!picture) return null;
  const side = normalize(size);
  const look = {
    width: side,
    height: side,
    borderRadius: size < 40 ? radii.sm : radii.md,
    backgroundColor: colors.highlight,
  };
  return <Image source={picture} recyclingKey={picture} alt="" draggable={false} style={look} />;
}
