import type { Customizations, PostLink, Provider, Version } from '@/foundation/records';
import { getMediaFailure, getMediaFailures } from '@/foundation/rules/mediaProblems';
import { constructMediaFromUrl, handleLinkToMedia } from './linkMedia';

const link: PostLink = { url: 'https://example.com', title: 'Example', images: ['a.jpg', 'b.jpg'], default_image: 1 };

function converted(provider: Provider, attached: PostLink, title?: string) {
  // Frozen and shared, as in the store: only the entry of the map may change.
  const version: Version = Object.freeze({ type: 'link', text: 'Look', title });
  const versions: Customizations = { default: version, [provider]: version };
  handleLinkToMedia(attached, versions, provider);
  return versions;
}

test("a link becomes a photo post of its first picture, which suits Instagram's posts but not its reels", () => {
  const versions = converted('instagram', link);
  expect(versions.default.type).toBe('link');
  expect(versions.instagram).toMatchObject({
    type: 'photo',
    text: 'Look',
    title: undefined,
    url: link.url,
    media: [{ id: 'external-0', path: 'a.jpg' }],
  });

  const failures = getMediaFailures(versions);
  expect(getMediaFailure(failures, 'instagram', 'photo', { type: 'post' })).toBeUndefined();
  expect(getMediaFailure(failures, 'instagram', 'photo', { type: 'reel' })).toBeDefined();
});

test("a pin takes the link's title unless it has its own", () => {
  expect(converted('pinterest', link).pinterest?.title).toBe('Example');
  expect(converted('pinterest', link, 'Mine').pinterest?.title).toBe('Mine');
});

test.each([[[]], [undefined]])('with the pictures %j a link leaves a status without title', images => {
  expect(converted('pinterest', { ...link, images }).pinterest).toEqual({ type: 'status', text: 'Look' });
});

test('a chosen picture keeps its position in its id', () => {
  expect(constructMediaFromUrl(['a.jpg', 'b.jpg'], 1, 'A cat')).toMatchObject([
    { id: 'external-1', path: 'b.jpg', thumbnail: 'b.jpg', caption: 'A cat' },
  ]);
});
