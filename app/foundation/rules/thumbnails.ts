import type { Post, PostDetails, Provider, Version } from '../records';
import { mediaTraits } from '../tables/networkTraits';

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

function coverOf(provider: Provider, kind: PostDetails['type']) {
  const cover = mediaTraits[provider]?.cover;
  return typeof cover === 'object' ? kind && cover[kind] : cover;
}

/** Any picture may be uploaded as the video's thumbnail. */
export const canUploadVideoThumbnail = (provider: Provider, kind: PostDetails['type']) =>
  coverOf(provider, kind) === 'any';

/** One of the video's own frames may be chosen. The thumbnail is editable where this or the above holds. */
export const canOnlyChangeVideoThumbnail = (provider: Provider, kind: PostDetails['type']) =>
  provider === 'default' || coverOf(provider, kind) === 'frame';
