// The media library's requests, as the app sends them.
import { updateWorkspaceId } from '@/core/actions/session';
import type { Media } from '@/foundation/records';
import { firstError } from '@/core/request';
import { uploadDataUri, uploadMediaFromLibrary, urlToDataUri } from '@/features/composer-state';
import * as library from '@/features/media-library/actions';
import { mediaFromUrlOutcome } from '@/features/media-library/sortOutMedia';

import { signedInStore } from '../testing/app';
import { first, withService } from '../testing/client';

const { service, user, workspace } = withService();

afterEach(() => jest.restoreAllMocks());

/**
 * Signs in and gives a load that reads the result out of the store, so the tests cover the app's
 * handling of an answer as well as the answer itself.
 */
async function openLibrary() {
  const { dispatch, getState } = await signedInStore(service());
  async function load(query: Partial<Parameters<typeof library.getMediaLibrary>[0]> = {}) {
    // The query is spread last, so a test names just what differs from the unfiltered first page.
    await dispatch(library.getMediaLibrary({ page: 0, filters: {}, source: null, ...query }));
    // The store keeps an entry per source. A null source becomes the key 'null', which holds the
    // library itself.
    const entry = getState().mediaLibrary.mediaLibraryAllSources[`${query.source ?? null}`];
    return { total: entry?.total, media: (entry?.media ?? []) as Media[] };
  }
  return { dispatch, load };
}

test('pages, sources, filters and search', async () => {
  const { load } = await openLibrary();
  await load();
  await load({ page: 1 });
  // The store adds up the pages, so after the third one the list has to hold as many items as
  // total says.
  const all = await load({ page: 2 });
  expect(all.media).toHaveLength(54);
  expect(all.total).toBe(54);

  // Asking for used and unused together must not narrow the list, so the 5 are the videos and
  // GIFs.
  expect(await load({ filters: { types: ['video', 'gif'], used: [true, false] } })).toMatchObject({ total: 5 });
  expect(await load({ filters: { used: [false] }, search: 'SCOUTING' })).toMatchObject({ total: 6 });
  // The same word as above with the opposite filter: its 6 matches are unused, so none may remain.
  expect(await load({ filters: { used: [true] }, search: 'scouting' })).toMatchObject({ total: 0 });
  expect(await load({ source: 'canva', search: '', labels: [] })).toMatchObject({ total: 5 });
});

test('an item is marked, renamed with a new label, and deleted', async () => {
  const { dispatch, load } = await openLibrary();
  // Takes an item that is not a favorite yet, or finding it among the favorites would prove
  // nothing.
  const item = first((await load()).media, ({ favorite }) => !favorite);
  await dispatch(library.mediaLibraryAddFavorites([item]));
  expect((await load({ source: 'favorites' })).media[0]?.id).toBe(item.id);

  // The name of 256 characters is refused, and the valid change that follows uses the same item.
  expect(firstError(await dispatch(library.saveMediaChanges(item.id!, 'a'.repeat(256), '', [])))).toMatch(
    /^Name is longer/,
  );
  // The label comes without an id, so saving has to create it in the workspace, where the next
  // step finds it by name.
  await dispatch(library.saveMediaChanges(item.id!, 'Cover', '', [{ name: 'Covers', color: '#112233' }]));
  const labels = [first(workspace().labels, ({ name }) => name === 'Covers').id];
  expect(await load({ labels })).toMatchObject({ total: 1, media: [{ id: item.id, name: 'Cover' }] });

  // A null source marks the item as one of the library itself.
  await dispatch(library.mediaLibraryDeleteMedia([{ ...item, source: null }]));
  expect(await load({ search: 'Cover' })).toMatchObject({ total: 0 });
});

test("a client's mark and another workspace's item change nothing", async () => {
  const { dispatch, load } = await openLibrary();
  // Read before the switch of workspace, so the item belongs to the one that is left.
  const foreign = first((await load()).media);
  await dispatch(updateWorkspaceId(user('demo').id, workspace('asClient').id));
  const marked = await dispatch(library.mediaLibraryAddFavorites([first((await load()).media)]));
  // The mark is no error for a client: the request succeeds and names no item as changed.
  expect(marked?.payload?.data).toEqual({ updated_ids: [] });
  // An item of the other workspace is reported as not found, although the same user could reach it
  // there.
  expect(firstError(await dispatch(library.saveMediaChanges(foreign.id!, 'Mine', '', [])))).toBe('Media not found.');
});

test('media from addresses: what was found joins the library, beside the error of what was not', async () => {
  const { dispatch, load } = await openLibrary();
  // One address leads to a GIF and the other is no address at all, so a single answer has to carry
  // both outcomes.
  const media = [{ url: 'https://example.com/dance.gif' }, { url: 'nonsense' }];
  const result = await dispatch(
    library.generateMediaFromUrl({ media, type: 'bulk', directUpload: false, inLibrary: true }),
  );
  expect(mediaFromUrlOutcome(result)).toMatchObject({
    media: [{ type: 'gif', name: 'dance.gif' }],
    error: 'No photo, video or GIF was found at this address.',
  });
  // The newest item comes first, so the GIF must now lead the library.
  expect((await load()).media[0]?.name).toBe('dance.gif');
});

test("a stock photo's download address yields the picture, but only with a key", async () => {
  const { dispatch } = await openLibrary();
  const url = `${service().url}/unsplash/photos/photo2/download?ixid=1`;
  // The two addresses differ only in client_id, so the missing key alone explains the second
  // result.
  const media = [{ url: `${url}&client_id=key` }, { url }];
  const result = await dispatch(
    library.generateMediaFromUrl({ media, type: 'single', directUpload: false, inLibrary: false }),
  );
  // The results keep the order of the addresses: first the picture, then the error.
  expect(result?.payload?.payload).toMatchObject([{ type: 'photo', height: 1400 }, { error: expect.any(String) }]);
});

test("a comment's copy stays out of the library, and only our own pictures become data URIs", async () => {
  const { dispatch, load } = await openLibrary();
  const { id, path } = first((await load()).media);
  const [copy] = mediaFromUrlOutcome(await dispatch(uploadMediaFromLibrary(path))).media;
  // The copy shares the file's path but has another id, and the library still counts 54 items.
  expect([copy?.path, copy?.id === id, (await load()).total]).toEqual([path, false, 54]);

  // The same path on another host, so it is the host alone that makes the request fail.
  const foreign = path.replace(service().url, 'https://example.com');
  expect(firstError(await dispatch(urlToDataUri(foreign)))).toBe('No picture was found at this address.');
  expect(firstError(await dispatch(uploadDataUri('data:image/svg+xml;base64,AAAA')))).toBe('Data must be an image.');
});
