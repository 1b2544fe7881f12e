import { openFile } from '@/device/browserFiles';
import { getFileSize } from '@/device/files';
import { device, playPlatform } from '@/device/testing';
import type { DownloadItem } from '@/device/types';
import {
  convertBase64ToLocalUri,
  downloadMediaToDirectory,
  KavoriDownloaderToolSession,
  saveToCameraRoll,
  urlToLocalFile,
} from './downloads';
import { fileNameOf, truncateFileName } from './fileNames';

const photo = (name: string | undefined, path = 'https://cdn.test/p.png'): DownloadItem => ({
  type: 'photo',
  name,
  path,
});

afterEach(() => jest.restoreAllMocks());

describe('file names', () => {
  test.each([
    ['android', photo('a/b:c.d'), 'abcd.png'],
    ['ios', photo('a/b:c.d 5%'), 'ab:c.d 5.png'],
    ['ios', photo('../../Library/x'), 'Libraryx.png'],
    ['ios', photo('..%2F..%2Fx\n'), 'x.png'],
    ['android', photo('a%252Fb'), 'a2Fb.png'],
    ['android', photo('caf%C3%A9'), 'café.png'],
    ['ios', photo('./..'), 'kavori-1234.png'],
    ['android', photo(undefined), 'kavori-1234.png'],
    ['android', photo('', 'https://cdn.test/p.jpeg?title=My%20day&sig=a.b#title=no'), 'My day.jpeg'],
    ['android', photo('a', 'https://cdn.example.com/photo'), 'a.jpg'],
    ['android', photo('a', 'https://cdn.example.com?x=1'), 'a.jpg'],
    ['android', { type: 'gif', name: 'a', path: 'https://cdn.test/v1.2/x' }, 'a.gif'],
    ['android', { type: 'video', name: 'a', path: 'https://cdn.test/x.mov' }, 'a.mp4'],
  ] as const)('on %s, %j is %s', (platform, item, name) => {
    playPlatform(platform);
    jest.spyOn(Date, 'now').mockReturnValue(1234);
    expect(fileNameOf(item)).toBe(name);
  });

  test.each([
    ['a'.repeat(300), 'a'.repeat(200)],
    ['é'.repeat(101), 'é'.repeat(100)],
    ['€'.repeat(67), `${'€'.repeat(66)}\ufffd`],
  ])('a title is cut to 200 bytes (%#)', (title, cut) => {
    expect(truncateFileName(title)).toBe(cut);
  });
});

describe('downloading into the gallery', () => {
  const nodeFetch = fetch;
  const item = (file: string) => photo('Trip', `https://cdn.test/${file}.png`);
  const reports = () => device.crashReports.map(report => report.kind === 'message' && report.message);

  // Each file holds its own address.
  beforeEach(() => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async url => {
      if (typeof url !== 'string' || url.startsWith('blob:')) return nodeFetch(url);
      return new Response(url, { status: url.includes('gone') ? 404 : 200, headers: { 'content-length': '22' } });
    });
  });

  test('items of one title arrive in order, each under a name of its own', async () => {
    const items = ['a', 'b', 'c'].map(item);
    const onProgress = jest.fn();
    const results = await downloadMediaToDirectory(items, onProgress);
    const saved = await saveToCameraRoll(results);

    expect(saved.map(media => media.originalMedia)).toEqual(items);
    expect(
      await Promise.all(device.gallery.map(async ({ album, file }) => [album, file.name, await file.text()])),
    ).toEqual([
      ['Kavori', 'Trip.png', 'https://cdn.test/a.png'],
      ['Kavori', 'Trip (2).png', 'https://cdn.test/b.png'],
      ['Kavori', 'Trip (3).png', 'https://cdn.test/c.png'],
    ]);
    expect(onProgress.mock.calls).toEqual(
      [0, 1, 2].flatMap(index => [
        [index, 0, 0],
        [index, 22, 22],
      ]),
    );

    await KavoriDownloaderToolSession.dispose();
    for (const { uri } of results) await expect(getFileSize(uri)).rejects.toThrow();
  });

  test.each([
    ['https://cdn.test/gone.png', 'failed to download'],
    ['file:///data/secret.png', 'Invalid url'],
  ])('%s fails the run, and is reported', async (path, message) => {
    await expect(downloadMediaToDirectory([item('a'), photo('x', path)], () => {})).rejects.toThrow(message);
    expect(device.crashReports).toMatchObject([{ extra: { media: expect.stringContaining(path) } }]);
  });

  test.each([
    ['photo', 'https://cdn.test/media/a.png?sig=b/c.d', 'a.png'],
    ['photo', 'https://cdn.test/media/4711', '4711.jpg'],
    ['video', 'https://cdn.test/media/4711?as=c.mov', '4711.mp4'],
    ['gif', 'https://cdn.test/media/show.php', 'show.php.gif'],
  ] as const)('a temporary copy of the %s %s is named %s', async (type, path, name) => {
    const copy = await openFile(await urlToLocalFile({ type, path }));
    expect([copy.name, await copy.text()]).toEqual([name, path]);
  });

  test('a temporary copy of what is gone fails', async () => {
    await expect(urlToLocalFile(photo('x', 'https://cdn.test/gone.png'))).rejects.toThrow('failed to download');
  });

  test('an empty list is reported', async () => {
    expect(await downloadMediaToDirectory([], () => {})).toEqual([]);
    expect(reports()).toEqual(['Download media to directory error']);
  });

  test("the gallery's refusal reaches the caller, and is reported", async () => {
    device.galleryAllowed = false;
    const results = await downloadMediaToDirectory([item('a')], () => {});
    await expect(saveToCameraRoll(results)).rejects.toThrow('Permission denied');
    expect(device.crashReports).toMatchObject([
      { message: 'Save asset error', extra: { message: 'Permission denied' } },
    ]);
  });
});

test('a data address becomes a file with its bytes', async () => {
  const uri = await convertBase64ToLocalUri('data:image/png;base64,AAH/', 'pasted.png');
  expect([...new Uint8Array(await (await openFile(uri)).arrayBuffer())]).toEqual([0, 1, 255]);
});
