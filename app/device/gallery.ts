import {
  Album,
  Asset,
  AssetField,
  getPermissionsAsync,
  MediaType,
  Query,
  requestPermissionsAsync,
} from 'expo-media-library';
import { getFileSize } from './files';
import { isIOS } from './platform';
import type { GalleryEntry, GalleryPage } from './types';

/** Asks the user only for what is missing: pictures and videos from Android 13 on, the storage before that. */
export async function requestGalleryPermission() {
  const answer = await requestPermissionsAsync(false, ['photo', 'video']).catch(() => undefined);
  return answer?.granted ?? false;
}

/** Asks nobody. On an iPhone an album needs access to all photos, not to a few chosen ones. */
export async function hasGalleryPermission() {
  const answer = await getPermissionsAsync(false, ['photo', 'video']).catch(() => undefined);
  return answer?.granted === true && !(isIOS && answer.accessPrivileges === 'limited');
}

/** On Android, the screens ask beforehand. On an iPhone, the first access to the gallery asks. */
async function ensureAccess() {
  if (isIOS && !(await requestGalleryPermission())) throw new Error('Access to the photo library was denied.');
}

async function entryOf(asset: Asset): Promise<GalleryEntry> {
  const { id, uri, filename, mediaType, creationTime, modificationTime } = await asset.getInfo();
  const fileSize = await getFileSize(uri).catch(() => null);
  return {
    node: {
      // The id is the "content://" or "ph://" address, which other apps and the image view can open.
      image: { uri: id, filename, fileSize },
      // Downloads often lack a creation date.
      timestamp: Math.floor((modificationTime || creationTime || 0) / 1000),
      type: mediaType === MediaType.VIDEO ? 'video' : 'image',
    },
  };
}

/** Copies a local file into the gallery, and creates the album if it is new. */
export async function saveToGallery(uri: string, albumName?: string) {
  await ensureAccess();
  if (!albumName) return entryOf(await Asset.create(uri));
  const album = await Album.get(albumName);
  if (album) return entryOf(await Asset.create(uri, album));
  // No album can be empty on Android: it comes into being with its first file.
  const [first] = await (await Album.create(albumName, [uri])).getAssets();
  if (!first) throw new Error('The gallery has not taken the file.');
  return entryOf(first);
}

/** Newest first. */
export async function getAlbumPage(albumName: string, first: number, after = 0): Promise<GalleryPage> {
  await ensureAccess();
  const album = await Album.get(albumName);
  if (!album) return { entries: [], endCursor: after, hasNextPage: false };
  const assets = await new Query()
    .album(album)
    .orderBy({ key: AssetField.MODIFICATION_TIME, ascending: false })
    .offset(after)
    .limit(first + 1)
    .exe();
  const entries = await Promise.all(assets.slice(0, first).map(entryOf));
  return { entries, endCursor: after + entries.length, hasNextPage: assets.length > first };
}
