import type { Media, Provider, Version } from '@/foundation/records';
import { medium, postOf } from '../testing';
import { coverOf, pictureOf, tileActions, tileRights, type TilePlace } from './tileRules';

/** A disabled row stands in brackets. */
function rowsOf(media: Partial<Media>, place: TilePlace, version: Partial<Version> = {}) {
  const rights = tileRights(postOf(place.provider ?? 'default', version), place);
  if (rights.isLocked) return 'locked';
  return tileActions(medium(media), place, rights)
    .map(({ action, disabled }) => (disabled ? `(${action})` : action))
    .join(' ');
}

test.each<[Provider, Partial<Media>, Partial<Version>, string]>([
  ['default', {}, {}, 'edit alternative_text remove'],
  ['facebook', { id: 'external-0' }, {}, 'alternative_text remove'],
  ['google', {}, {}, 'edit (alternative_text) remove'],
  ['twitter', {}, {}, 'edit alternative_text remove tag'],
  ['twitter', { type: 'gif' }, {}, 'alternative_text remove'],
  ['linkedin', { type: 'gif' }, {}, '(alternative_text) remove'],
  ['twitter', { type: 'video' }, {}, '(editThumbnail) remove'],
  ['instagram', { type: 'video' }, { details: { type: 'reel' } }, 'editThumbnail remove tag'],
  ['instagram', { type: 'video' }, { details: { type: 'story' } }, '(editThumbnail) remove'],
  ['youtube', { type: 'video' }, {}, 'editThumbnail remove'],
  ['youtube', { type: 'video' }, { details: { type: 'short' } }, '(editThumbnail) remove'],
  ['tiktok', { type: 'video' }, { state: 'scheduled' }, 'editThumbnail remove'],
  ['tiktok', { type: 'video' }, { state: 'published_deleted' }, 'locked'],
  ['facebook', {}, { state: undefined }, 'locked'],
])('on %s, %j in %j has: %s', (provider, media, version, rows) => {
  expect(rowsOf(media, { provider }, version)).toBe(rows);
});

test.each<[TilePlace, string]>([
  [{ provider: 'twitter' }, 'alternative_text remove'],
  [{ provider: 'facebook' }, '(alternative_text) remove'],
  [{ provider: 'twitter', isComment: true }, 'remove'],
])("a comment's photo in %j has, whatever the composer holds: %s", (place, rows) => {
  expect(rowsOf({}, { ...place, isFromFollowUpComments: true }, { state: 'published' })).toBe(rows);
});

const thumbnails = [{ small: 'first' }, { small: 'second' }];

test.each<[Partial<Media>, boolean, string | undefined]>([
  [{ thumbnails, default_thumbnail: 1 }, true, 'second'],
  [{ thumbnails, default_thumbnail: 1 }, false, 'first'],
  [{ thumbnails, default_thumbnail: 7 }, true, 'first'],
  [{ default_thumbnail: 1 }, true, undefined],
])('a video of %j, its cover editable: %s, shows %s', (video, canEditThumbnail, picture) => {
  expect(pictureOf(medium({ type: 'video', ...video }), { canEditThumbnail })).toBe(picture);
});

test('uploaded covers follow the frames, which keep their small pictures', () => {
  expect(coverOf({ thumbnails }, ['large first', 'large second', 'own'], 2)).toEqual({
    thumbnails: [...thumbnails, { small: 'own', real: 'own' }],
    default_thumbnail: 2,
  });
});
