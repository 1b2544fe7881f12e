import type { Customizations, MediaType, PostDetails, PostType, Provider } from '../records';
import {
  allowedMediaTypes,
  checkIfSelectedMediasAreTheSameType,
  filePickerMediaTypeMapping,
  getSelectionLimit,
} from './mediaChoice';

const post = (provider: Provider, type: PostType, details?: PostDetails): Customizations => ({
  default: { type: 'status' },
  [provider]: { type, details },
});

test.each<[Provider, PostType, PostDetails, PostType[], string | undefined]>([
  ['default', 'status', {}, ['photo', 'video', 'gif'], 'all'],
  ['facebook', 'status', { type: 'story' }, ['photo', 'video', 'gif'], 'all'],
  ['facebook', 'status', { type: 'reel' }, ['video'], 'videos'],
  ['instagram', 'status', { type: 'post' }, ['photo', 'video'], 'all'],
  ['instagram', 'status', { type: 'reel' }, ['video'], 'videos'],
  ['linkedin', 'status', { type: 'document' }, ['photo'], 'images'],
  ['google', 'status', {}, ['photo'], 'images'],
  ['youtube', 'status', {}, ['video'], 'videos'],
  ['bluesky', 'status', {}, ['photo', 'video'], 'all'],
  ['twitter', 'gif', {}, ['gif'], 'images'],
  ['twitter', 'poll', {}, ['photo', 'video', 'gif'], 'all'],
  ['twitter', 'link', {}, ['link'], undefined],
])('a %s %s version with %j takes %j, and the picker shows %s', (provider, type, details, allowed, shown) => {
  const types = allowedMediaTypes(provider, post(provider, type, details));
  expect(types).toEqual(allowed);
  expect(filePickerMediaTypeMapping(types)).toBe(shown);
});

test('photos and GIFs together are picked from the images', () => {
  expect(filePickerMediaTypeMapping(['photo', 'gif'])).toBe('images');
});

test.each<[Provider, PostDetails, number]>([
  ['facebook', { type: 'story' }, 1],
  ['facebook', { type: 'story', reminder: true }, 0],
  ['facebook', { type: 'post' }, 0],
  ['default', { type: 'story' }, 0],
  ['instagram', { type: 'story' }, 10],
  ['wordpress_oauth', {}, 0],
])('one pick for %s with %j is limited to %i', (provider, details, limit) => {
  expect(getSelectionLimit(post(provider, 'status', details), provider)).toBe(limit);
});

test.each<[MediaType[], boolean]>([
  [[], true],
  [['video'], true],
  [['photo', 'photo', 'photo'], true],
  [['video', 'video'], false],
  [['gif', 'gif'], false],
  [['photo', 'video'], false],
])('%j go together: %s', (types, together) => {
  expect(checkIfSelectedMediasAreTheSameType(types.map(type => ({ type })))).toBe(together);
});
