// The app's upload against the service, with all that can go wrong between the two.
import { createHash, randomBytes } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';

import { getAccounts } from '@/core/actions/accounts';
import { ANSWER_TIME_LIMIT } from '@/core/request/apiClient';
import { logOut, updateWorkspaceId } from '@/core/actions/session';
import type { Media, UploadInfo } from '@/foundation/records';
import type { AppStore } from '@/core/store/types';
import { tusService } from '@/core/tusService';
import { keepFile } from '@/device/browserFiles';
import * as files from '@/device/files';
import { device, playConnection } from '@/device/testing';
import type { PickedFile } from '@/device/types';
import { uploadPicks } from '@/features/media-library/picker/pickAndUpload';
import type { UploadOrder } from '@/features/media-library/upload/types';
import { uploadFile } from '@/features/media-library/upload/uploadFile';
import { currentBanner, hideBanner } from '@/foundation/banners';

import type { RouteName } from '..';
import type { Fault } from '../http/faults';
import { filesOf } from '../state/files';
import { signedInStore } from '../testing/app';
import { first, withService } from '../testing/client';

jest.mock('@/device/files', () => ({ __esModule: true, ...jest.requireActual('@/device/files') }));
jest.setTimeout(60_000);

const { service, user, workspace } = withService();

const MiB = 2 ** 20;
const [CREATE, CHUNK, RESUME, DISCARD] = [
  'POST /upload',
  'PATCH /upload/:id',
  'HEAD /upload/:id',
  'DELETE /upload/:id',
] as const;
const RENEW = 'POST /api/v1/auth/mobile/token';
const POLL = 'GET /api/v1/job_status/:id';
const generalText = 'Something went wrong while uploading the media';

let store: AppStore;

beforeEach(async () => {
  store = await signedInStore(service());
  // The pauses between tries and polls pass a thousand times as fast. The waits for a real answer must not.
  const realTimeout = setTimeout;
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation((run, milliseconds = 0) =>
      realTimeout(run, run === hideBanner || milliseconds === ANSWER_TIME_LIMIT ? milliseconds : milliseconds / 1000),
    );
});
afterEach(async () => {
  // Nobody waits for a discarding request, and the next test would count it.
  await Promise.allSettled(jest.mocked(fetch).mock.results.map(({ value }) => value));
  hideBanner();
  jest.restoreAllMocks();
});

const digest = (bytes: Uint8Array) => createHash('sha1').update(bytes).digest('hex');
const count = (route: RouteName) => service().requests(route).length;

async function until(holds: () => boolean) {
  for (let tries = 0; !holds(); tries++) {
    if (tries > 4000) throw new Error(`Never came true: ${holds.toString()}`);
    await sleep(5);
  }
}

function fileOf(size: number, type = 'image/png') {
  const bytes = randomBytes(size);
  return { uri: keepFile([bytes], 'file'), name: 'Grüße 🌄', type, size, digest: digest(bytes) };
}

function storedDigest({ path }: Media) {
  const stored = filesOf(service().db).get(path.slice(path.lastIndexOf('/') + 1));
  return stored && digest(stored.bytes);
}

/** Records all that the caller hears. */
function listen() {
  const heard = {
    started: [] as UploadInfo[],
    progress: [] as number[],
    media: [] as Media[],
    errors: [] as string[],
    ends: [] as UploadInfo[],
  };
  const callbacks = {
    onStart: info => heard.started.push(info),
    onProgress: progress => heard.progress.push(progress),
    onResponse: (media, info) => heard.media.push(...[media].flat()) && heard.ends.push(info),
    onError: (text, info) => heard.errors.push(text) && heard.ends.push(info),
  } satisfies Partial<UploadOrder>;
  return { heard, callbacks };
}

function start(file: PickedFile, order: Partial<UploadOrder> = {}) {
  const { heard, callbacks } = listen();
  const done = store.dispatch(uploadFile({ file, owner: 'composer', ...callbacks, ...order }));
  return Object.assign(heard, { done: done.then(() => heard) });
}

type Upload = ReturnType<typeof start>;

async function expectArrival(upload: Upload, file: { digest: string }) {
  await upload.done;
  expect(upload.errors).toEqual([]);
  expect(upload.media.map(storedDigest)).toEqual([file.digest]);
  expect(upload.ends).toMatchObject([
    { uploadId: upload.started[0]?.uploadId, uploaded: true, failed: false, progress: 100 },
  ]);
}

async function expectFailure(upload: Upload, text: string) {
  await upload.done;
  expect(upload.errors).toEqual([text]);
  expect(upload.ends).toMatchObject([{ uploaded: false, failed: true, progress: 100 }]);
  const banner = currentBanner.get();
  expect(banner?.description ?? banner?.message).toBe(text);
}

describe('a file arrives whole', () => {
  test.each([
    [2 * MiB, 1, 1],
    [7 * MiB, 1, 2],
    [7.5 * MiB, 3, 2],
    [23 * MiB + 3, 6, 5],
    [100 * MiB, 6, 20],
  ])('%d bytes, with %d creating requests and %d chunks', async (size, creations, chunks) => {
    const file = fileOf(size);
    const upload = start(file, { owner: 'mediaLibrary' });
    await expectArrival(upload, file);
    expect([count(CREATE), count(CHUNK)]).toEqual([creations, chunks]);
    expect(workspace().media[0]).toMatchObject({ name: 'Grüße 🌄', inLibrary: true });
    expect(upload.progress).toEqual([...new Set(upload.progress)].sort((a, b) => a - b));
    expect(upload.progress.at(-1)).toBe(100);
  });

  /** Watches the ranges that are read, and how many of them are held at once. */
  function watchReads() {
    const reads = { sizes: [] as number[], held: 0, mostHeld: 0 };
    const { sliceFile } = files;
    jest.spyOn(files, 'sliceFile').mockImplementation((uri, from, to) => {
      reads.sizes.push(to - from);
      reads.mostHeld = Math.max(reads.mostHeld, ++reads.held);
      return sliceFile(uri, from, to).then(({ body }) => ({ body, close: () => reads.held-- }));
    });
    return reads;
  }

  test('above 100 MiB as one upload, of which one chunk is read at a time; a video through its job', async () => {
    const reads = watchReads();
    service().next(POLL, { answer: { status: 'working' } }, { silent: true });
    const file = fileOf(100 * MiB + 1, 'video/mp4');
    await expectArrival(start(file), file);
    expect(reads).toEqual({ sizes: [...Array(20).fill(5 * MiB), 1], held: 0, mostHeld: 1 });
    expect([count(CREATE), count(POLL)]).toEqual([1, 3]);
  });

  test('beside others, which share one renewal and five chunks at a time; one refusal ends only its own', async () => {
    const reads = watchReads();
    service().expireTokens();
    const sent = [fileOf(23 * MiB), fileOf(18 * MiB), fileOf(1000)];
    const uploads = sent.map(file => ({ file, upload: start(file) }));
    await expectFailure(start(fileOf(10, 'text/plain')), 'This file is no photo, video or GIF.');
    for (const { file, upload } of uploads) await expectArrival(upload, file);
    expect(count(RENEW)).toBe(1);
    expect(reads).toMatchObject({ held: 0, mostHeld: 5 });
  });
});

describe('it goes on where it stopped', () => {
  const offsets = () =>
    service()
      .requests(CHUNK)
      .map(({ headers }) => Number(headers['upload-offset']) / MiB);

  test.each<[string, Fault[], number[]]>([
    ['a chunk that never arrived', [{}, { silent: true }], [0, 5, 5]],
    ['a lost answer to a chunk', [{ lost: true }], [0, 5]],
    ['a restart of the service', [{}, { status: 502 }, { silent: true }, { status: 503 }], [0, 5, 5, 5, 5]],
    ['a service that asks for patience', [{}, { status: 429 }, { status: 408 }], [0, 5, 5, 5]],
    ['a socket cut in the middle of a chunk', [{ cutAfter: MiB }], [0, 1, 6]],
    ['a socket cut in the last chunk, by a restart', [{}, { cutAfter: MiB }, { status: 502 }], [0, 5, 6, 6]],
    [
      'more cuts than there are tries, each a little further on',
      Array(7).fill({ cutAfter: MiB / 2 }),
      [0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5],
    ],
    ['a chunk that the service still holds locked', [{}, { status: 423 }], [0, 5, 5]],
    ['an expired token', [{}, { status: 401 }], [0, 5, 5]],
    ['a token that expires twice', [{ status: 401 }, {}, { status: 401 }], [0, 0, 5, 5]],
  ])('after %s', async (_name, faults, expected) => {
    service().next(CHUNK, ...faults);
    const file = fileOf(7 * MiB);
    await expectArrival(start(file), file);
    expect(offsets()).toEqual(expected);
    expect(count(CREATE)).toBe(1);
  });

  test('after the sockets of all its parts were cut in the middle of their chunks', async () => {
    service().next(CHUNK, ...Array(4).fill({ cutAfter: MiB }));
    const file = fileOf(20 * MiB);
    await expectArrival(start(file), file);
    expect(offsets().sort((a, b) => a - b)).toEqual([0, 0, 0, 0, 1, 1, 1, 1]);
    expect(count(CREATE)).toBe(5);
  });

  test('when the connection is back, however often it was gone', async () => {
    const file = fileOf(7 * MiB);
    service().next(CHUNK, {});
    const breaks = Array.from({ length: 10 }, () => service().hold(CHUNK, { silent: true }));
    const upload = start(file);
    for (const [index, breakOff] of breaks.entries()) {
      await until(() => count(CHUNK) === index + 2);
      playConnection(false);
      breakOff();
      await sleep(100);
      expect(count(RESUME)).toBe(index);
      playConnection(true);
    }
    await expectArrival(upload, file);
    expect(count(CREATE)).toBe(1);
  });

  test('with a service that gives its answers the content type of a web page', async () => {
    const pass = jest.mocked(fetch).getMockImplementation();
    jest.mocked(fetch).mockImplementation(async (address, init) => {
      const answer = await pass!(address, init);
      const headers = new Headers([...answer.headers, ['content-type', 'text/html']]);
      // The answer that holds the media need not tell the offset.
      if (answer.status === 200 && init?.method === 'PATCH') headers.delete('upload-offset');
      return new Response(answer.status === 204 ? null : await answer.text(), { status: answer.status, headers });
    });
    const file = fileOf(7 * MiB);
    await expectArrival(start(file), file);
    expect([count(CREATE), count(CHUNK), count(RESUME)]).toEqual([1, 2, 0]);
  });

  test("in parts, after lost answers to a part's last chunk and to the joining", async () => {
    service().next(CHUNK, { lost: true }, { silent: true });
    service().next(CREATE, {}, {}, { lost: true });
    const file = fileOf(9 * MiB);
    await expectArrival(start(file), file);
    expect([count(CREATE), count(CHUNK)]).toEqual([4, 3]);
  });

  test('while the renewal gets no answer, without signing out', async () => {
    service().expireTokens();
    service().next(RENEW, ...Array(9).fill({ silent: true }), { status: 503 });
    const file = fileOf(1000);
    await expectArrival(start(file), file);
  });

  test("after waiting for another call's renewal, and then renewing by itself", async () => {
    service().expireTokens();
    const release = service().hold(RENEW);
    const accounts = store.dispatch(getAccounts());
    await until(() => count(RENEW) === 1);
    service().next(CREATE, {}, { status: 401 });
    const file = fileOf(1000);
    const upload = start(file);
    await until(() => service().requests(CREATE)[0]?.status === 401);
    release();
    await Promise.all([accounts, expectArrival(upload, file)]);
    expect(count(RENEW)).toBe(2);
  });

  test('with its job, after a long time offline', async () => {
    const answerAgain = service().always(POLL, { silent: true });
    const file = fileOf(1000, 'video/mp4');
    const upload = start(file);
    await until(() => count(POLL) > 0);
    playConnection(false);
    await until(() => count(POLL) >= 100);
    await sleep(200);
    answerAgain();
    playConnection(true);
    await expectArrival(upload, file);
  });

  test('in the workspace where it began', async () => {
    const release = service().hold(CHUNK);
    const file = fileOf(7 * MiB, 'video/mp4');
    const upload = start(file);
    await until(() => count(CHUNK) === 1);
    await store.dispatch(updateWorkspaceId(user('demo').id, workspace('empty').id));
    release();
    await expectArrival(upload, file);
    const asked = [...service().requests(CHUNK), ...service().requests(POLL)].map(
      ({ headers }) => headers['kavori-workspace-id'],
    );
    expect(new Set(asked)).toEqual(new Set([String(workspace().id)]));
    expect(String(upload.ends[0]?.workspaceId)).toBe(String(workspace().id));
  });
});

describe('it is sent anew, once', () => {
  test.each<[string, Fault, string]>([
    ['the answer to the last bytes is lost', { lost: true }, generalText],
    ['the service has forgotten it', { status: 404, errors: ['Gone'] }, 'Gone'],
  ])('when %s', async (_name, fault, text) => {
    const file = fileOf(1000);
    service().next(CHUNK, fault);
    await expectArrival(start(file), file);
    await until(() => count(DISCARD) === 1);
    expect(service().requests(DISCARD)[0]?.path).toBe(service().requests(CHUNK)[0]?.path);

    service().always(CHUNK, fault);
    await expectFailure(start(file), text);
    expect(count(CREATE)).toBe(4);
  });
});

describe('it fails once, with a text', () => {
  const finished = (answer: unknown): Fault => ({ answer });

  test.each<[string, RouteName, Fault, string]>([
    ['a refusal', CREATE, { status: 413, errors: ['Too large for your plan'] }, 'Too large for your plan'],
    ['a refusal without words', CHUNK, { status: 403, answer: {} }, generalText],
    ['a service in trouble', CHUNK, { status: 500, errors: ['Disk full'] }, 'Disk full'],
    ['no answer while online', CREATE, { silent: true }, generalText],
    ['an answer that names no upload', CREATE, finished({}), generalText],
    ['a failed job', POLL, finished({ status: 'failed' }), generalText],
    ['a complete job with errors', POLL, finished({ status: 'complete', data: { errors: ['No codec'] } }), 'No codec'],
    ['a complete job without media', POLL, finished({ status: 'complete', data: [] }), generalText],
    ['a job that is gone', POLL, { status: 404, errors: ['No such job'] }, 'No such job'],
  ])('after %s', async (_name, route, fault, text) => {
    service().always(route, fault);
    await expectFailure(start(fileOf(1000, 'video/mp4')), text);
  });

  test.each([
    [200, 'no JSON', generalText],
    [200, '', generalText],
    [200, '{"error":"Too blurry"}', 'Too blurry'],
    [422, 'In plain words', 'In plain words'],
    [413, '<html><h1>Too large</h1></html>', generalText],
  ])('after %d with the body %j for the last bytes', async (status, body, text) => {
    const pass = jest.mocked(fetch).getMockImplementation();
    jest
      .mocked(fetch)
      .mockImplementation(async (address, init) =>
        init?.method === 'PATCH' ? new Response(body, { status }) : pass!(address, init),
      );
    await expectFailure(start(fileOf(1000)), text);
  });

  test('when fresh tokens are refused too: two renewals for all parts, and no sign-out', async () => {
    service().always(CHUNK, { status: 401, errors: ['Not you'] });
    await expectFailure(start(fileOf(23 * MiB)), 'Not you');
    expect(count(RENEW)).toBe(2);
    expect(store.getState().auth.isSignedIn).toBe(true);
  });

  test('when the renewal never gets an answer, without signing out', async () => {
    service().expireTokens();
    service().always(RENEW, { silent: true });
    await expectFailure(start(fileOf(1000)), generalText);
    expect(store.getState().auth.isSignedIn).toBe(true);
  });

  test('and reports neither token nor path', async () => {
    service().next(CHUNK, { status: 403, errors: ['No'] });
    await start(fileOf(1000)).done;
    expect(device.crashReports.filter(({ kind }) => kind === 'message')).toEqual([
      {
        kind: 'message',
        message: 'Media upload fail on error',
        extra: { status: 403, text: '{"errors":["No"]}', mimeType: 'image/png', size: 1000 },
      },
    ]);
  });

  test('when the file is empty, or cannot be read', async () => {
    await expectFailure(start(fileOf(0)), 'This file is no photo, video or GIF.');
    await expectFailure(start({ uri: 'blob:gone', name: 'a.png', type: '' }), generalText);
  });
});

test("a lent file is copied under the upload's own name, and the copy is deleted however the upload ends", async () => {
  const file = fileOf(1000, 'video/quicktime');
  const lent = { ...file, uri: 'content://other.app/..%2Fsecrets' };
  const copy = jest.spyOn(files, 'copyToCache').mockResolvedValue(file.uri);
  const remove = jest.spyOn(files, 'deleteFile').mockResolvedValue();

  const upload = start(lent);
  await expectArrival(upload, file);
  expect(copy).toHaveBeenCalledWith(lent.uri, `${upload.started[0]?.uploadId}.mov`);
  service().next(CREATE, { status: 403, errors: ['No'] });
  await expectFailure(start(lent), 'No');
  expect(remove.mock.calls).toEqual([[file.uri], [file.uri]]);

  copy.mockRejectedValue(new Error('No space left in /data/user/0'));
  await expectFailure(start(lent), generalText);
});

describe('nothing more is heard or sent', () => {
  async function startHeld(owner: UploadOrder['owner'], file: PickedFile, chunks = 1) {
    const before = count(CHUNK);
    const releases = Array.from({ length: chunks }, () => service().hold(CHUNK));
    const upload = start(file, { owner });
    await until(() => count(CHUNK) === before + chunks);
    return { upload, release: () => releases.forEach(release => release()) };
  }

  test("of an owner's running uploads once it aborts them; finished ones and others' stay", async () => {
    const file = fileOf(1000);
    await expectArrival(start(file), file);
    const inParts = await startHeld('composer', fileOf(9 * MiB), 2);
    const other = await startHeld('mediaLibrary', file);
    playConnection(false);
    const waiting = start(file);

    tusService.abortUploadsOf('composer');
    expect(await inParts.upload.done).toMatchObject({ ends: [] });
    expect(await waiting.done).toMatchObject({ ends: [] });
    playConnection(true);
    other.release();
    await expectArrival(other.upload, file);
    await until(() => count(DISCARD) >= 2);
    const parts = service().requests(CHUNK).slice(1, 3);
    expect(
      new Set(
        service()
          .requests(DISCARD)
          .map(({ path }) => path),
      ),
    ).toEqual(new Set(parts.map(({ path }) => path)));
    expect(currentBanner.get()).toBeUndefined();
  });

  test('after a sign-out', async () => {
    const { upload, release } = await startHeld('mediaLibrary', fileOf(7 * MiB));
    const before = service().requests().length;
    store.dispatch(logOut());
    release();
    expect(await upload.done).toMatchObject({ ends: [] });
    expect(service().requests()).toHaveLength(before);
  });

  test('after a refused renewal, which signs out', async () => {
    service().endSessions();
    expect(await start(fileOf(1000)).done).toMatchObject({ ends: [] });
    expect(store.getState().auth.isSignedIn).toBe(false);
  });
});

describe('a pick', () => {
  async function pick(picked: PickedFile[], owner: UploadOrder['owner'] = 'composer') {
    const { heard, callbacks } = listen();
    await store.dispatch(uploadPicks(picked, { owner, ...callbacks }, 'default'));
    return { ...heard, counted: store.getState().newPost.processingMedia.selected };
  }

  test('that mixes kinds is refused for a post and taken for the library', async () => {
    const mixed = [fileOf(10, 'image/jpeg'), fileOf(10, 'VIDEO/mp4'), fileOf(10, 'image/GIF')];
    expect(await pick(mixed)).toMatchObject({ started: [], counted: 0 });
    expect(currentBanner.get()?.message).toBe('You cannot mix photos, videos and GIFs within the same post');

    const { started, ends, counted } = await pick(mixed, 'mediaLibrary');
    expect(started.map(({ mediaType }) => mediaType)).toEqual(['photo', 'video', 'gif']);
    expect([ends.length, counted]).toEqual([3, 0]);
    expect(first(workspace().media).inLibrary).toBe(true);
  });

  test.each([
    [{ size: 2 ** 31 }, 'The chosen file exceeds the limit of 2GB per file!'],
    [{ type: '', name: 'notes.xyz' }, 'The chosen filetype is not supported!'],
  ])('of %j is refused and not counted for the post', async (oddity, text) => {
    expect(await pick([{ ...fileOf(10), ...oddity }])).toMatchObject({ started: [], ends: [], counted: 0 });
    expect(currentBanner.get()?.message).toBe(text);
  });

  test("counts as the post's, unless it is for a comment", async () => {
    const photos = [{ ...fileOf(10), size: 2 ** 31 - 1 }, fileOf(10)];
    const forPost = { metadata: { provider: 'default' }, uploaded: true };
    expect(await pick(photos)).toMatchObject({ ends: [forPost, forPost], counted: 2 });
    expect(await pick(photos, 'followUpComment')).toMatchObject({ counted: 2 });
    expect(service().requests(CREATE).at(-1)?.headers['upload-metadata']).toContain(
      `in_library ${btoa('false')},direct_upload ${btoa('true')}`,
    );
  });
});
