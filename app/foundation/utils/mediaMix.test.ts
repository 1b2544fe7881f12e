/*
 * Checks which media may join a post version. Selected items are judged together by their MIME
 * types and by what the version already holds, whereas a pasted item is judged against the
 * version's post type alone.
 */
import type { Customizations, Media } from '../records';
import { checkIfMimeTypeIsAllowed, checkSelectedItems } from './mediaMix';

/**
 * Only the length of `media` is read, so an empty object is enough to make the twitter version
 * count as occupied.
 */
const versions: Customizations = { default: { type: 'status' }, twitter: { type: 'photo', media: [{} as Media] } };

describe.each(['type', 'mimeType'] as const)('items that name their kind in `%s`', key => {
  // From two items on, each needs a type in the group of the one before it, so a missing type
  // fails in either place; a single item skips that check. GIFs pass only among themselves and
  // into a version without media: two of two pass for default, one of one fails for twitter.
  test.each([
    [['image/jpeg', 'image/png'], 'twitter', true],
    [['image/jpeg', 'video/mp4'], 'default', false],
    [['image/jpeg', 'image/png', 'video/mp4'], 'default', false],
    [['image/jpeg', undefined], 'default', false],
    [[undefined, 'image/jpeg'], 'default', false],
    [[undefined], 'twitter', true],
    [['image/gif', 'image/jpeg'], 'default', false],
    [['image/gif', 'image/gif'], 'default', true],
    [['image/gif'], 'twitter', false],
  ] as const)('%j for the version %s: %s', (mimeTypes, provider, allowed) => {
    const items = mimeTypes.map(mimeType => ({ [key]: mimeType }));
    expect(checkSelectedItems(items, key, versions, provider)).toBe(allowed);
  });
});

// A status post takes a GIF, but a photo post takes only what maps to "photo", and a GIF maps to
// "gif". Posts of other types take nothing, not even their own kind.
test.each([
  ['image/jpeg', 'photo', true],
  ['image/gif', 'status', true],
  ['image/gif', 'photo', false],
  ['image/gif', 'gif', false],
  ['video/mp4', 'video', false],
  ['image/png', 'link', false],
] as const)('%s pasted into a %s post: %s', (mimeType, type, allowed) => {
  expect(checkIfMimeTypeIsAllowed(mimeType, { default: { type } }, 'default')).toBe(allowed);
});
