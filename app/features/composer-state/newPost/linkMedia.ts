import type { Customizations, Media, PostLink, Provider } from '@/foundation/records';

/** The service never sees these pictures, so the app vouches for them. */
const linkImageValidity: Media['validity'] = {
  facebook: { post: true, reel: false },
  twitter: true,
  linkedin: true,
  pinterest: true,
  google: true,
  instagram: { post: true, story: true, reel: false },
  wordpress: true,
  wordpress_basic: true,
  wordpress_oauth: true,
};

/** One picture of a link's preview, as the media list of a version. */
export function constructMediaFromUrl(images: readonly string[], index = 0, caption?: string): Media[] {
  const path = images[index];
  if (path === undefined) return [];
  return [{ id: `external-${index}`, type: 'photo', path, thumbnail: path, caption, validity: linkImageValidity }];
}

/**
 * For a network that takes no links: its version becomes a photo post of the link's first picture, or a status.
 * Replaces the entry in `versions`, which must be a reducer's draft or a fresh copy.
 */
export function handleLinkToMedia(link: PostLink, versions: Customizations, provider: Provider): void {
  const version = versions[provider];
  if (!link.images?.length) {
    versions[provider] = { ...version, type: 'status' };
    return;
  }
  versions[provider] = {
    ...version,
    ...(provider === 'pinterest' && !version?.title && { title: link.title }),
    type: 'photo',
    media: constructMediaFromUrl(link.images),
    url: link.url,
  };
}
