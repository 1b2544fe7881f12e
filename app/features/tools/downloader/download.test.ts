import { launch } from '@/core/testing';
import * as downloads from '@/device/downloads';
import * as gallery from '@/device/gallery';
import { keepFile } from '@/device/browserFiles';
import { device, playPlatform } from '@/device/testing';
import { addressIn, download, type Progress } from './download';

jest.mock('@/device/downloads', () => ({ downloadFile: jest.fn(), isDownloadNameTaken: async () => false }));

const downloadFile = jest.mocked(downloads.downloadFile);
const photo = (name: string) => ({ type: 'photo', path: `https://cdn.test/${name}.png`, name });

beforeEach(() =>
  downloadFile.mockImplementation(async (_url, name, onProgress) => {
    onProgress(2, 4);
    return keepFile(['data'], name);
  }),
);
afterEach(() => jest.restoreAllMocks());

async function run(job: object) {
  const { dispatch, service } = await launch();
  const progress: Progress[] = [];
  const outcome = dispatch(download('https://a.com/x', step => progress.push(step)));
  const call = await service.next();
  await call.answer({ job_id: 'job' });
  await (await service.next()).answer({ status: 'complete', ...job });
  return { outcome: await outcome, progress, call };
}

test.each([
  [' https://a.com/x\n', 'https://a.com/x'],
  ['https://a.com/?next=https://b.com/y', 'https://a.com/?next=https://b.com/y'],
  ['https://a.com/x https://b.com/y', undefined],
  ['https://a.com/x\nb.com/y', undefined],
  ['see https://a.com/x', undefined],
  ['', undefined],
])('the address in %j is %s', (text, address) => expect(addressIn(text)).toBe(address));

test('the files are counted, saved in their order, and gone from the download folder', async () => {
  playPlatform('ios');
  const drop = jest.spyOn(URL, 'revokeObjectURL');
  const { outcome, progress, call } = await run({ payload: ['a', 'b', 'c'].map(photo) });

  expect(call.body).toEqual({ url: 'https://a.com/x', macOS: true });
  expect(progress.map(({ index, received, total }) => `${index} ${received}/${total}`)).toEqual([
    '0 0/0',
    '0 2/4',
    '1 0/0',
    '1 2/4',
    '2 0/0',
    '2 2/4',
    '2 1/1',
  ]);
  expect(outcome).toMatchObject({ kind: 'saved', media: ['a', 'b', 'c'].map(name => ({ originalMedia: { name } })) });
  expect(device.gallery.map(({ album, file }) => `${album}/${file.name}`)).toEqual([
    'Kavori/a.png',
    'Kavori/b.png',
    'Kavori/c.png',
  ]);
  const fetched = await Promise.all(downloadFile.mock.results.map(({ value }) => value));
  expect(drop.mock.calls.map(([uri]) => uri)).toEqual(fetched);
});

const one = { payload: [photo('a')] };
const failedWith = (text: string) => ({ kind: 'failed', text });

test.each<[string, object, () => unknown, object]>([
  ['a failed job', { status: 'failed' }, () => {}, failedWith('The media could not be downloaded')],
  ['no list', {}, () => {}, failedWith('The media could not be downloaded')],
  [
    'the service’s text',
    { payload: [{ error: 'No access to threads' }] },
    () => {},
    failedWith('No access to threads'),
  ],
  [
    'a file that can’t be fetched',
    one,
    () => downloadFile.mockRejectedValue(new Error('Read denied')),
    failedWith('The URL you provided could not be reached'),
  ],
  ['a refused permission', one, () => (device.galleryAllowed = false), { kind: 'noPermission' }],
  [
    'another fault of the gallery',
    one,
    () => jest.spyOn(gallery, 'saveToGallery').mockRejectedValue(new Error('It already exists')),
    failedWith('It already exists'),
  ],
])('a failure is told by its step, not by its words: %s', async (_name, job, prepare, expected) => {
  prepare();
  expect((await run(job)).outcome).toEqual(expected);
});
