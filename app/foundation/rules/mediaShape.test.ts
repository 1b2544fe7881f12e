import type { Media, Provider } from '../records';
import { detectShortOrReel, getAspectRatioForInstagramCropping } from './mediaShape';

const upright: Media = {
  id: 1,
  type: 'video',
  path: 'a.mp4',
  width: 1080,
  height: 1920,
  validity: { facebook: { reel: true }, youtube: { short: true }, tiktok: true },
};

test.each<[Provider, Partial<Media>, string | undefined]>([
  ['facebook', {}, 'reel'],
  ['youtube', {}, 'short'],
  ['youtube', { height: 1800 }, 'short'],
  ['facebook', { height: 1350 }, undefined],
  ['facebook', { height: undefined }, undefined],
  ['facebook', { validity: { facebook: { reel: false } } }, undefined],
  ['youtube', { validity: undefined }, undefined],
  ['instagram', { height: 600, validity: undefined }, 'reel'],
  ['instagram', { type: 'photo' }, undefined],
  ['tiktok', {}, undefined],
])('on %s an upright video changed by %j calls for %s', (provider, change, kind) => {
  expect(detectShortOrReel(provider, { ...upright, ...change })).toBe(kind);
});

test.each([
  [1000, 2000, 0.8],
  [2000, 1000, 1.91],
  [1200, 1000, 1.2],
  [undefined, undefined, 1],
])('Instagram crops %s by %s at %d', (width, height, ratio) => {
  expect(getAspectRatioForInstagramCropping({ width, height })).toBe(ratio);
});
