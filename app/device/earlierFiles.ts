import { Directory, File, Paths } from 'expo-file-system';
import { mimeTypeOf } from './mimeTypes';
import { ownFolders } from './ownFolders';
import type { PickedFile } from './types';

/** The addresses of earlier launches' files that a post still needs. They are added here when the post is resumed. */
export const filesToKeep = new Set<string>();

/** Where the pickers' libraries leave their copies, which nobody else deletes. */
const pickerFolders = ['ImagePicker', 'DocumentPicker'];

/** If Android ends the app behind a picker, the open post can be resumed with its files for this long. */
const PATIENCE = 60 * 60_000;

let isDone = false;

/**
 * Deletes what earlier launches had to leave, such as the files that they shared with another app. This must happen
 * before the first picker opens: a new copy can have the old date of its original.
 */
export function deleteEarlierFiles() {
  if (isDone) return;
  isDone = true;
  const needed = [ownFolders().uri, ...filesToKeep];
  const isLeftOver = (entry: Directory | File) =>
    !needed.some(uri => uri.includes(`/${entry.name}`)) && (entry.info().modificationTime ?? 0) < Date.now() - PATIENCE;
  const folders = [ownFolders().parentDirectory, ...pickerFolders.map(name => new Directory(Paths.cache, name))];
  for (const folder of folders) {
    try {
      for (const entry of folder.list()) if (isLeftOver(entry)) entry.delete();
    } catch {
      // There are none, or the system has cleared the cache meanwhile.
    }
  }
}

/** The first file since `time` is the system camera's. Any newer one is a copy of it by the picker's library. */
export function takenSince(time: number): PickedFile[] {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  return (folder.exists ? folder.list() : [])
    .filter(entry => entry instanceof File)
    .map(({ uri, name, size, modificationTime }) => ({ uri, name, size, writtenAt: modificationTime ?? 0 }))
    .filter(({ size, writtenAt }) => size > 0 && writtenAt >= time)
    .sort((one, other) => one.writtenAt - other.writtenAt)
    .slice(0, 1)
    .map(({ uri, name, size }) => ({ uri, name, size, type: mimeTypeOf(name) ?? '' }));
}
