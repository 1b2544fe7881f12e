import { Directory, Paths } from 'expo-file-system';
import { ownFolders } from './ownFolders';

/** The addresses of files that outlive their launch: those that a post still needs are named here as the app starts. */
export const filesToKeep = new Set<string>();

/** Where the pickers' libraries leave their copies, which nobody else deletes. */
const pickerFolders = ['ImagePicker', 'DocumentPicker'];

let isDone = false;

/**
 * Deletes what earlier launches had to leave, such as the files that they shared with another app. This must happen
 * before the first picker opens: the date of a copy can be that of its original.
 */
export function deleteEarlierFiles() {
  if (isDone) return;
  isDone = true;
  const needed = [ownFolders().uri, ...filesToKeep];
  const folders = [ownFolders().parentDirectory, ...pickerFolders.map(name => new Directory(Paths.cache, name))];
  for (const folder of folders) {
    try {
      for (const entry of folder.list()) if (!needed.some(uri => uri.includes(`/${entry.name}`))) entry.delete();
    } catch {
      // There are none, or the system has cleared the cache meanwhile.
    }
  }
}
