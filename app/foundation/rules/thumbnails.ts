import type { Post, PostDetails, Provider, Version } from '../records';

type Pictured = Pick<Version, 'type' | 'media'> & Pick<Post, 'link' | 'featured_media' | 'sublinks'>;

/** The picture that stands for a post in lists. Where none was chosen, the first. */
export function mediaThumbnailUri({ type, media, link, featured_media, sublinks }: Pictured): string | undefined {
  const first = media?.[0];
  switch (type) {
    case 'video':
      return first?.thumbnails?.[first.default_thumbnail ?? 0]?.small;
    case 'photo':
    case 'gif':
      return first?.thumbnail;
    case 'link':
      return link?.images?.[link.default_image ?? 0];
    case 'article':
      return featured_media?.path;
    case 'carousel':
      return sublinks?.[0]?.images?.[0];
    default:
      return undefined;
  }
}

/** Any picture may be uploaded as the video's thumbnail. */
export function canUploadVideoThumbnail(provider: Provider, kind: PostDetails['type']): boolean {
  switch (provider) {
    case 'facebook':
      return kind === 'reel' || kind === 'post' || kind === 'story';
    case 'instagram':
      return kind === 'reel';
    case 'youtube':
      return kind === 'video';
    default:
      return provider === 'default' || provider === 'linkedin' || provider === 'pinterest';
  }
}

/** One of the video's own frames may be chosen. The thumbnail is editable where this or the above holds. */
export function canOnlyChangeVideoThumbnail(provider: Provider, kind: PostDetails['type']): boolean {
  if (provider === 'instagram') return kind === 'post';
  return provider === 'default' || provider === 'tiktok' || provider === 'telegram';
}
