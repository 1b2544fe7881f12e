import type { TrendingPost } from '@/foundation/records';

export function trendingPicture({ type, link, media }: TrendingPost): string | undefined {
  const first = media?.[0];
  const ofMedia = first?.type === 'video' ? first.thumbnails?.[0]?.real : first?.path;
  return (type === 'link' ? link?.images?.[0] : undefined) ?? ofMedia;
}
