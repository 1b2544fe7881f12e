import { Directory, Paths } from 'expo-file-system';

const thisLaunch = Date.now().toString(36);

const allLaunches = () => new Directory(Paths.cache, 'files');

/** Holds the folders of the app's temporary files. */
export const ownFolders = () => new Directory(allLaunches(), thisLaunch);

/** What an earlier launch had to leave, such as the files that it shared with another app. */
export function deleteEarlierFiles() {
  try {
    for (const entry of allLaunches().list()) if (entry.name !== thisLaunch) entry.delete();
  } catch {
    // There are none, or the system has cleared the cache meanwhile.
  }
}
