import { copyToClipboard } from '@/device/clipboard';
import { getFileSize } from '@/device/files';
import * as links from '@/device/links';
import { MissingAppError } from '@/device/missingApp';
import { share } from '@/device/share';
import { device, playPlatform } from '@/device/testing';
import { currentBanner, hideBanner } from '@/foundation/banners';
import { dismissDialogs, openDialogs } from '@/foundation/dialogs';
import type { Media, Network, Post } from '@/foundation/records';
import { postOf } from '../testing';
import { handOver } from './handOver';

jest.mock('@/device/clipboard', () => ({ copyToClipboard: jest.fn(async () => true) }));
jest.mock('@/device/share', () => ({ share: jest.fn(async () => true) }));

const photos = (...names: string[]) =>
  names.map((name): Media => ({ id: name, type: 'photo', path: `https://cdn.test/${name}.png?v=1` }));

let isPreparing = false;
const progress = { open: () => void (isPreparing = true), close: async () => void (isPreparing = false) };

const run = (provider: Network, content?: Partial<Post>) =>
  handOver(postOf(provider, { text: 'Tea & cake with @mention[Ada](7)', ...content }), provider, progress);

const gallery = () => device.gallery.map(({ file }) => file.name);
const opened = () => device.opened.map(({ url }) => url);
const lastShare = () => jest.mocked(share).mock.lastCall?.[0];
const nodeFetch = fetch;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async url => {
    if (typeof url !== 'string' || url.startsWith('blob:')) return nodeFetch(url);
    return new Response(url, { status: url.includes('gone') ? 404 : 200 });
  });
});

afterEach(() => {
  const wasLeftOpen = isPreparing;
  jest.restoreAllMocks();
  dismissDialogs();
  hideBanner();
  if (wasLeftOpen) throw new Error('The progress pop-up was left open.');
});

describe('on iOS', () => {
  beforeEach(() => playPlatform('ios'));
  const thread = { comments: [{ text: 'More', delay: { duration: 0, unit: 'Minute' }, language: 'en' }] };

  test.each([
    ['instagram', {}, 'instagram://story-camera'],
    ['facebook', {}, 'fb://'],
    ['twitter', {}, 'twitter://post?message=Tea%20%26%20cake%20with%20Ada'],
    ['threads', {}, 'barcelona://create?text=Tea%20%26%20cake%20with%20Ada'],
    ['threads', thread, 'barcelona://create?text='],
    ['youtube', {}, expect.stringContaining('youtube.com')],
  ] as const)('%s gets its media through the gallery, the last first (%#)', async (provider, content, link) => {
    expect(await run(provider, { media: photos('a', 'b', 'c'), ...content })).toBe(true);
    expect(gallery()).toEqual(['c.png', 'b.png', 'a.png']);
    expect(opened()).toEqual([link]);
    expect(copyToClipboard).toHaveBeenCalledWith('Tea & cake with Ada');
  });

  test('a network without a link takes the share sheet', async () => {
    expect(await run('linkedin')).toBe(true);
    expect(lastShare()).toEqual({ message: 'Tea & cake with Ada' });
  });

  test.each([
    [['a', 'gone'], ['a.png'], ['fb://']],
    [['gone'], [], []],
  ])('with a file missing of %j the post is not complete', async (names, saved, apps) => {
    expect(await run('facebook', { media: photos(...names) })).toBe(false);
    expect([gallery(), opened()]).toEqual([saved, apps]);
    expect(currentBanner.get()?.message).toContain('Not all media');
  });

  test('a gallery that refuses asks for the permission with each file, and opens no app', async () => {
    device.galleryAllowed = false;
    expect(await run('facebook', { media: photos('a', 'b') })).toBe(false);
    expect(openDialogs.get().map(({ title }) => title)).toEqual(['Please allow permission', 'Please allow permission']);
    expect(opened()).toEqual([]);
  });

  test('a missing app is named', async () => {
    jest.spyOn(links, 'openInSystem').mockRejectedValue(new Error('No app'));
    expect(await run('twitter')).toBe(false);
    expect(currentBanner.get()?.message).toBe('You should have twitter app installed on this device');
  });
});

describe('on Android', () => {
  test('shared files stay until the next run', async () => {
    await run('twitter', { media: photos('a') });
    const [file = ''] = lastShare()?.urls ?? [];
    expect(await getFileSize(file)).toBeGreaterThan(0);
    await run('threads');
    await expect(getFileSize(file)).rejects.toThrow();
    expect(lastShare()).toMatchObject({ social: 'threads', message: 'Tea & cake with Ada' });
  });

  test('a missing app is named', async () => {
    jest.mocked(share).mockRejectedValueOnce(new MissingAppError());
    expect(await run('facebook')).toBe(false);
    expect(currentBanner.get()?.message).toBe('You should have facebook app installed on this device');
  });

  test('a failed download shares nothing', async () => {
    expect(await run('twitter', { media: photos('a', 'gone') })).toBe(false);
    expect(share).not.toHaveBeenCalled();
    expect(currentBanner.get()?.message).toContain('Not all media');
  });

  test('YouTube downloads nothing without the permission', async () => {
    device.galleryAllowed = false;
    expect(await run('youtube', { media: photos('a') })).toBe(false);
    expect(fetch).not.toHaveBeenCalled();
    expect(openDialogs.get()).toMatchObject([{ message: expect.stringContaining('allow storage permission') }]);
  });
});
