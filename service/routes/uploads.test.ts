import { randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { request } from 'node:http';
import { Upload } from 'tus-js-client';

import type { Media, Workspace } from '@/foundation/records';

import { drawPicture } from '../pictures';
import { withService } from '../testing/client';

const { service, as, headersOf } = withService();

const tus = { 'tus-resumable': '1.0.0', 'upload-filetype': 'image/png' };
const download = async (address = '') => Buffer.from(await (await fetch(address)).arrayBuffer());

const upload = <Result>(bytes: Buffer, filetype: string, parallelUploads = 1) =>
  new Promise<Result>((resolve, reject) => {
    new Upload(bytes, {
      endpoint: `${service().url}/upload`,
      headers: { ...headersOf('demo'), 'Upload-Filetype': filetype },
      metadata: { filename: 'Grüße', filetype, in_library: 'true' },
      chunkSize: 4096,
      parallelUploads,
      retryDelays: [0],
      onError: reject,
      onSuccess: ({ lastResponse }) => resolve(JSON.parse(lastResponse.getBody())),
    }).start();
  });

async function begin(length: number, more = {}) {
  const { headers } = await as('demo')('POST /upload', undefined, { ...tus, 'upload-length': `${length}`, ...more });
  return new URL(headers.location ?? '').pathname;
}

const chunkAt = (offset: number) => ({
  ...tus,
  'content-type': 'application/offset+octet-stream',
  'upload-offset': `${offset}`,
});

test('a photo arrives whole although a chunk is refused on the way', async () => {
  const photo = drawPicture('landscape', 'test', 300, 200);
  service().next('PATCH /upload/:id', {}, { status: 500 });
  const medium = await upload<Media>(photo, 'image/png');
  expect(medium).toMatchObject({ type: 'photo', name: 'Grüße', width: 300, height: 200 });
  expect((await download(medium.path)).equals(photo)).toBe(true);
  expect(service().requests('HEAD /upload/:id')).toHaveLength(1);
});

test('an upright photo that a phone has stored on its side is upright, and Instagram takes it', async () => {
  const exif = 'ffe10022457869660000 4d4d002a00000008 0001 011200030000000100060000 00000000';
  const frame = 'ffc0000b08 012c 0190 01011100';
  const photo = Buffer.from(`ffd8${exif}${frame}`.replaceAll(' ', ''), 'hex');
  const validity = { instagram: { post: true } };
  expect(await upload(photo, 'image/jpeg')).toMatchObject({ width: 300, height: 400, validity });
});

test('parallel parts are joined in their order, and a video comes as a job and plays in ranges', async () => {
  const video = randomBytes(50_001);
  service().next('PATCH /upload/:id', { delay: 50 });
  const { job_id } = await upload<{ job_id: string }>(video, 'video/mp4', 5);
  const { data } = (await as('demo')<{ data: Media }>(`GET job_status/${job_id}`)).body;
  expect((await download(data.path)).equals(video)).toBe(true);

  const part = await fetch(data.path, { headers: { range: 'bytes=49999-' } });
  expect([part.status, part.headers.get('content-range')]).toEqual([206, 'bytes 49999-50000/50001']);
});

test('keeps what came of a chunk that broke off', async () => {
  const path = await begin(100);
  const broken = request(service().url + path, {
    method: 'PATCH',
    headers: { ...headersOf('demo'), ...chunkAt(0), 'content-length': 100 },
  });
  broken.write(Buffer.alloc(40), () => broken.socket?.end());
  await once(broken, 'close').catch(() => {});
  expect((await as('demo')(`HEAD ${path}`, undefined, tus)).headers['upload-offset']).toBe('40');
});

test('refuses a wrong offset, too many bytes, an unfinished part, another user and an ended upload', async () => {
  const path = await begin(10, { 'upload-concat': 'partial' });
  const statuses = [
    await as('demo')(`PATCH ${path}`, Buffer.alloc(5), chunkAt(5)),
    await as('demo')(`PATCH ${path}`, Buffer.alloc(11), chunkAt(0)),
    await as('demo')('POST /upload', undefined, { ...tus, 'upload-concat': `final;${path}` }),
    await as('admin')(`PATCH ${path}`, Buffer.alloc(5), chunkAt(0)),
    await as('demo')(`DELETE ${path}`, undefined, tus),
    await as('demo')(`HEAD ${path}`, undefined, tus),
  ].map(({ status }) => status);
  expect(statuses).toEqual([409, 413, 400, 404, 204, 404]);
  expect(await upload(Buffer.from('text'), 'text/plain')).toEqual({ error: expect.any(String) });
});

test.each([
  ['image/jpeg', 'image/jpeg'],
  ['image/svg+xml', 'application/octet-stream'],
])('a picture of a form sent as %s is served as %s', async (sent, served) => {
  const form = new FormData();
  form.append('name', 'Studio');
  form.append('industry', 'Agentur');
  form.append('picture', new Blob(['picture'], { type: sent }), 'png');
  const response = await fetch((await as('newcomer')<Workspace>('POST workspaces', form)).body.picture ?? '');
  expect([response.headers.get('content-type'), await response.text()]).toEqual([served, 'picture']);
});
