import type { Media, PostKind, Provider, Version } from '../records';
import { canOnlyChangeVideoThumbnail, canUploadVideoThumbnail, mediaThumbnailUri } from './thumbnails';

const item: Media = {
  id: 1,
  type: 'video',
  path: 'full',
  thumbnail: 'small',
  thumbnails: [{ small: 'first' }, { small: 'second' }],
};
const link = { url: 'https://example.com', images: ['first', 'second'], default_image: 1 };

test.each<[Version, string | undefined]>([
  [{ type: 'video', media: [{ ...item, default_thumbnail: 1 }] }, 'second'],
  [{ type: 'video', media: [item] }, 'first'],
  [{ type: 'video', media: [{ ...item, default_thumbnail: 2 }] }, undefined],
  [{ type: 'gif', media: [item] }, 'small'],
  [{ type: 'photo' }, undefined],
  [{ type: 'link', link }, 'second'],
  [{ type: 'link', link: { url: link.url } }, undefined],
  [{ type: 'carousel', sublinks: [link] }, 'first'],
  [{ type: 'article', featured_media: item }, 'full'],
  [{ type: 'status', media: [item], link }, undefined],
])('thumbnail %#', (post, address) => {
  expect(mediaThumbnailUri(post)).toBe(address);
});

test.each<[Provider, PostKind | undefined, boolean, boolean]>([
  ['default', undefined, true, true],
  ['facebook', 'story', true, false],
  ['facebook', undefined, false, false],
  ['instagram', 'reel', true, false],
  ['instagram', 'post', false, true],
  ['instagram', 'story', false, false],
  ['youtube', 'video', true, false],
  ['youtube', 'short', false, false],
  ['pinterest', undefined, true, false],
  ['tiktok', undefined, false, true],
  ['twitter', 'post', false, false],
])('the thumbnail of a %s %s: upload %s, choice of a frame %s', (provider, kind, upload, frame) => {
  expect([canUploadVideoThumbnail(provider, kind), canOnlyChangeVideoThumbnail(provider, kind)]).toEqual([
    upload,
    frame,
  ]);
});
