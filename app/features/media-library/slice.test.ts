import { getLabels, getLabelsForType } from '@/core/actions/labels';
import { exchange, launchSignedIn, switchWorkspace, type TestApp } from '@/core/testing';
import { newPostClear, prepareEditPost } from '@/features/composer-state';
import { currentBanner, hideBanner } from '@/foundation/banners';
import type { Media, Post, UploadInfo } from '@/foundation/records';
import * as actions from './actions';
import { addDownloadedMediaToPost } from './addDownloadedMediaToPost';
import type { MediaLibrarySource } from './library/filterOptions';
import { toggleFavorites } from './library/selection';
import { mediaFromUrlOutcome } from './sortOutMedia';

let app: TestApp;
beforeEach(async () => {
  app = await launchSignedIn();
});

/** The higher the id, the newer. */
const item = (id: number, more: Partial<Media> = {}): Media => ({
  id,
  type: 'photo',
  path: `https://cdn.test/${id}.png`,
  created_at: new Date(id * 1000).toISOString(),
  ...more,
});

const upload = (uploadId: string, more: Partial<UploadInfo> = {}): UploadInfo => ({
  uploadId,
  workspaceId: '1',
  file: { uri: 'file:///a.png' },
  mediaType: 'photo',
  progress: 0,
  uploaded: false,
  failed: false,
  ...more,
});

const library = () => app.state().mediaLibrary;
const entry = (source: MediaLibrarySource = null) => library().mediaLibraryAllSources[`${source}`];
const tiles = (source: MediaLibrarySource = null) =>
  entry(source)?.media.map(({ id, uploadInfo }) => id ?? `${uploadInfo?.uploadId} ${uploadInfo?.progress}%`);

const ask = (source: MediaLibrarySource, page = 0, search?: string) =>
  app.dispatch(actions.getMediaLibrary({ page, source, search, filters: {} }));
const pageOf = (ids: number[], total = ids.length) => ({ media: ids.map(id => item(id)), total });
const load = (source: MediaLibrarySource, ids: number[], total?: number, page = 0) =>
  exchange(app, ask(source, page), pageOf(ids, total));

describe('pages', () => {
  test('later ones are appended without what is held already; the first replaces all', async () => {
    await load(null, [9, 8], 5);
    await load(null, [8, 7], 6, 1);
    expect([tiles(), entry()?.total]).toEqual([[9, 8, 7], 6]);
    await load(null, [10, 9], 6);
    expect(tiles()).toEqual([10, 9]);
  });

  test("an older query's answer is dropped, another source's is not", async () => {
    void ask('canva');
    void ask(null, 1, 'old');
    void ask(null, 0, 'new');
    const [canva, older, newer] = [await app.service.next(), await app.service.next(), await app.service.next()];
    expect(newer.line).toBe('GET /api/v1/media?page=0&source[]=&search=new');
    expect(library().mediaLibraryLoading).toBeNull();

    await newer.answer(pageOf([2]));
    await older.answer(pageOf([1]));
    await canva.answer(pageOf([3]));
    expect([tiles(), tiles('canva'), library().mediaLibraryLoading]).toEqual([[2], [3], false]);
  });
});

test('an item is unselected by its id, whatever its source', () => {
  for (const id of [1, 2, 3]) app.dispatch(actions.selectMediaInMediaLibrary({ ...item(id), source: null }));
  app.dispatch(actions.selectMediaInMediaLibrary({ ...item(2), source: 'favorites' }));
  expect(library().selectedMedias.map(({ id }) => id)).toEqual([1, 3]);
});

test('a saved item changes in every source, and a deleted one leaves them all', async () => {
  await load(null, [2, 1]);
  await load('favorites', [2, 1]);
  await load('canva', [3]);
  await exchange(app, app.dispatch(actions.saveMediaChanges(1, 'New', '', [])), item(1, { name: 'New' }));
  expect([entry()?.media[1]?.name, entry('favorites')?.media[1]?.name]).toEqual(['New', 'New']);

  const doomed = [1, 2].map(id => ({ ...item(id), source: null }));
  await exchange(app, app.dispatch(actions.mediaLibraryDeleteMedia(doomed)), { deleted_ids: [1] });
  expect([tiles(), tiles('favorites'), entry('favorites')?.total]).toEqual([[2], [2], 1]);
  expect(library().mediaSourcesToBeRefreshed).toEqual([null]);
});

test('a chosen label that the media no longer have stops filtering', async () => {
  const answer = (type: 'post' | 'medium', id: number) =>
    exchange(app, app.dispatch(getLabelsForType(type)), { type, data: [{ id, name: 'A', color: '#000000' }] });
  app.dispatch(actions.mediaLibrarySelectedLabelsChange([7, 8]));
  await answer('post', 7);
  await answer('medium', 8);
  expect(library().selectedLabels).toEqual([8]);
  // Deleted in the label dialog, or by a colleague.
  await exchange(app, app.dispatch(getLabels()), { data: [] });
  expect(library().selectedLabels).toEqual([]);
});

describe('favourites', () => {
  const mark = (medias: Media[], updated_ids: number[]) =>
    exchange(app, app.dispatch(actions.mediaLibraryAddFavorites(medias)), { updated_ids });

  test.each([
    ['all are loaded', 2, [6, 5, 4, 1], 4],
    ['more are to come', 9, [6, 5, 4], 10],
  ])('new ones join in the order of their age when %s', async (_name, total, expected, newTotal) => {
    await load(null, [6, 5, 2, 1]);
    await load('favorites', [6, 4], total);
    await mark([item(6, { favorite: true }), item(5), item(2), item(1)], [6, 5, 1]);
    expect([tiles('favorites'), entry('favorites')?.total]).toEqual([expected, newTotal]);
    expect(entry()?.media.map(({ favorite }) => favorite)).toEqual([true, true, undefined, true]);
  });

  test('marking ends the selection', async () => {
    app.dispatch(actions.selectMediaInMediaLibrary({ ...item(1), source: null }));
    await exchange(app, app.dispatch(toggleFavorites(library().selectedMedias)), { updated_ids: [1] });
    expect(library().selectedMedias).toEqual([]);
  });

  test('a mark that is taken away leaves their list to its reload', async () => {
    await load(null, [1]);
    await load('favorites', [1]);
    await mark([item(1, { favorite: true })], [1]);
    expect(entry()?.media[0]?.favorite).toBe(false);
    expect([tiles('favorites'), library().mediaSourcesToBeRefreshed]).toEqual([[1], ['favorites']]);
  });
});

describe('uploads', () => {
  const start = (id: string) => app.dispatch(actions.mediaLibraryUploadMediaStart(upload(id)));
  const report = (id: string, progress: number, more?: Partial<UploadInfo>) =>
    app.dispatch(actions.mediaLibrarySetMediaProgress(progress, upload(id, { progress, ...more })));
  const finish = (id: string, response: Media | Media[]) =>
    app.dispatch(actions.mediaLibrarySetMediaUpload(response, upload(id, { uploaded: true })));

  test('each placeholder becomes its records in its place, or goes', () => {
    ['a', 'b', 'c'].forEach(start);
    report('b', 40);
    expect(tiles()).toEqual(['c 0%', 'b 40%', 'a 0%']);
    finish('b', [item(1), item(2)]);
    finish('a', item(3));
    app.dispatch(actions.mediaLibrarySetMediaUploadError(upload('c', { failed: true })));
    report('a', 99);
    report('c', 100, { failed: true });
    app.dispatch(actions.addMediaInLibrary([item(4), item(5)]));
    expect([tiles(), entry()?.total]).toEqual([[4, 5, 1, 2, 3], 5]);
    expect(entry()?.media.at(-1)?.uploadInfo?.uploaded).toBe(true);
  });

  test('a placeholder outlasts a reload, also one that brings its record', async () => {
    start('a');
    await load(null, [2, 1]);
    expect(tiles()).toEqual(['a 0%', 2, 1]);
    finish('a', item(2));
    expect([tiles(), entry()?.total, library().mediaSourcesToBeRefreshed]).toEqual([[2, 1], 2, undefined]);
  });

  test('a file that the service gives no id shows at once, and then as its list has it', async () => {
    await load(null, [1]);
    start('a');
    finish('a', item(2, { id: undefined }));
    expect(entry()?.media.map(({ path }) => path)).toEqual([item(2).path, item(1).path]);
    expect(library().mediaSourcesToBeRefreshed).toEqual([null]);
    app.dispatch(actions.selectMediaInMediaLibrary({ ...item(2, { id: undefined }), source: null }));
    await load(null, [2, 1]);
    expect(tiles()).toEqual([2, 1]);
    app.dispatch(actions.selectMediaInMediaLibrary({ ...item(2), source: null }));
    expect(library().selectedMedias).toEqual([]);
  });

  test('progress brings back a placeholder that a reset has dropped', async () => {
    start('a');
    app.dispatch(actions.resetMediaLibrary());
    await load(null, [1]);
    report('a', 50);
    expect(tiles()).toEqual(['a 50%', 1]);
  });

  test.each<[string, () => unknown]>([
    ['its placeholder is gone', () => app.dispatch(actions.resetMediaLibrary()) && load(null, [1])],
    ['its first page is on its way', () => void ask(null)],
  ])('My media loads again at the end of an upload when %s', async (_name, meanwhile) => {
    start('a');
    await meanwhile();
    finish('a', item(2));
    expect(library().mediaSourcesToBeRefreshed).toEqual([null]);
  });

  test('a further page takes no new item away, and whoever scrolls keeps their place', async () => {
    await load(null, [2, 1], 4);
    start('a');
    void ask(null, 1);
    finish('a', item(3));
    expect([tiles(), library().mediaSourcesToBeRefreshed]).toEqual([[3, 2, 1], undefined]);
  });

  test('a picker’s library holds only what it has asked for, and asks again for what is new', async () => {
    start('a');
    app.dispatch(actions.resetMediaLibrary({ isPickerOpen: true }));
    await load(null, [1]);
    report('a', 50);
    finish('a', item(2, { type: 'video' }));
    app.dispatch(actions.addMediaInLibrary([item(3, { type: 'gif' })]));
    expect([tiles(), library().mediaSourcesToBeRefreshed]).toEqual([[1], [null]]);

    app.dispatch(actions.resetMediaLibrary({ isPickerOpen: false }));
    report('b', 50);
    expect(tiles()).toEqual(['b 50%']);
  });

  test('a switch empties the library, and uploads of the old workspace stay out of it', async () => {
    start('a');
    app.dispatch(actions.mediaLibrarySelectedLabelsChange([7]));
    app.dispatch(actions.selectMediaInMediaLibrary({ ...item(1), source: null }));
    await switchWorkspace(app, 2);
    expect([tiles(), library().selectedLabels, library().selectedMedias]).toEqual([undefined, [], []]);

    app.dispatch(actions.resetMediaLibrary());
    await load(null, [8]);
    report('a', 50);
    report('b', 10, { workspaceId: '2' });
    finish('a', item(2));
    expect([tiles(), entry()?.total]).toEqual([['b 10%', 8], 1]);
  });
});

describe('media from addresses', () => {
  const general = 'Something went wrong. Please try again.';
  const fetchMedia = () =>
    app.dispatch(
      actions.generateMediaFromUrl({ media: [{ url: 'a' }], type: 'single', directUpload: false, inLibrary: false }),
    );

  const complete = (...payload: object[]) => ({ status: 'complete', payload });

  test.each([
    [complete(item(1), { error: 'Private' }, item(2)), [1, 2], 'Private', 'Private'],
    [complete({ error: 'Private' }, item(2)), [], 'Private', 'Private'],
    [{ ...complete(item(1)), data: { errors: ['One failed'] } }, [], 'One failed', 'Own'],
    [complete(), [], general, 'Own'],
    [{ status: 'failed' }, [], general, 'Own'],
  ])('the job %j', async (job, ids, error, errorBesideOwnText) => {
    const call = fetchMedia();
    await exchange(app, Promise.resolve(), { job_id: 'j' });
    expect(library().mediaFromUrlLoading).toBe(true);
    const result = await exchange(app, call, job);
    expect(mediaFromUrlOutcome(result)).toEqual({ media: ids.map(id => item(id)), error });
    expect(mediaFromUrlOutcome(result, 'Own').error).toBe(errorBesideOwnText);
    expect(library().mediaFromUrlLoading).toBe(false);
  });

  test('a direct answer, and a refusal', async () => {
    const media = [item(1), item(2, { id: undefined })];
    const direct = await exchange(app, fetchMedia(), media);
    expect(mediaFromUrlOutcome(direct)).toEqual({ media });
    const refused = await exchange(app, fetchMedia(), { errors: ['No'] }, { status: 422 });
    expect(mediaFromUrlOutcome(refused)).toEqual({ media: [], error: 'No' });
  });
});

describe('downloaded media', () => {
  const add = () => app.dispatch(addDownloadedMediaToPost([{ originalMedia: { path: 'a', type: 'photo' } }]));
  const inPost = () => app.state().newPost.customizations.default?.media?.map(({ id }) => id) ?? [];
  afterEach(hideBanner);

  test.each([
    [
      [{ error: 'Gone' }, item(1), { error: 'Private' }],
      [1],
      "• Some medias couldn't be processed\n• Gone\n• Private\n",
    ],
    [[item(1), item(2)], [1, 2], undefined],
    [[], [], 'Something went wrong. Please try again.'],
  ])('the answer %j', async (answer, ids, message) => {
    expect(await exchange(app, add(), answer)).toBe(ids.length > 0);
    expect([inPost(), currentBanner.get()?.message]).toEqual([ids, message]);
  });

  test('stay out of the next post', async () => {
    const added = add();
    app.dispatch(newPostClear());
    expect([await exchange(app, added, [item(1)]), inPost()]).toEqual([false, []]);
  });

  test('reach a saved post in its own workspace, whichever is the current one', async () => {
    app.dispatch(prepareEditPost({ id: 5, state: 'scheduled', type: 'status', text: '', details: {} } as Post));
    await switchWorkspace(app, 2);
    const added = add();
    const call = await app.service.next();
    expect(call.headers['Kavori-Workspace-Id']).toBe('1');
    await switchWorkspace(app, 3);
    await call.answer([item(1)]);
    expect([await added, inPost()]).toEqual([true, [1]]);
  });
});
