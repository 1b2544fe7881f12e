import { keepFile, openFile } from './browserFiles';
import type { GalleryEntry, GalleryPage } from './types';

/** A page can't look into the user's folders, so an album lists what was saved since the page was loaded. */
const albums = new Map<string, GalleryEntry[]>();

export const requestGalleryPermission = async () => true;

export const hasGalleryPermission = async () => true;

/** Saves the file into the user's download folder. */
export async function saveToGallery(uri: string, albumName?: string) {
  const file = await openFile(uri);
  // The caller is about to delete its own file.
  const copy = keepFile([file], file.name);
  Object.assign(document.createElement('a'), { href: copy, download: file.name }).click();

  const entry: GalleryEntry = {
    node: {
      image: { uri: copy, filename: file.name, fileSize: file.size },
      timestamp: Math.floor(Date.now() / 1000),
      type: file.type.startsWith('video/') ? 'video' : 'image',
    },
  };
  if (albumName) albums.set(albumName, [entry, ...(albums.get(albumName) ?? [])]);
  return entry;
}

export async function getAlbumPage(albumName: string, first: number, after = 0): Promise<GalleryPage> {
  const album = albums.get(albumName) ?? [];
  const entries = album.slice(after, after + first);
  return { entries, endCursor: after + entries.length, hasNextPage: after + first < album.length };
}
