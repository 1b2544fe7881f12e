import { Directory, Paths } from 'expo-file-system';

const thisLaunch = Date.now().toString(36);

/** Holds the folders of the app's temporary files. */
export const ownFolders = () => new Directory(Paths.cache, 'files', thisLaunch);
