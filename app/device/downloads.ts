import { File, Paths } from 'expo-file-system';
import BlobUtil from 'react-native-blob-util';
import { fileIn } from './fileIn';
import { mediaAddress } from './mediaAddress';
import { mimeTypeOf } from './mimeTypes';
import { isIOS } from './platform';
import type { DownloadProgress } from './types';

// On Android, the app's own download folder: in the public one, it can't see whether another app's file has the name.
const destinationOf = (name: string) =>
  fileIn(isIOS ? Paths.document : { uri: `file://${BlobUtil.fs.dirs.DownloadDir}` }, name);

export const isDownloadNameTaken = async (name: string) => destinationOf(name).exists;

/** Goes on in the background. `name` must be a bare file name without "%". Gives the file's address. */
export async function downloadFile(url: string, name: string, onProgress: DownloadProgress) {
  const destination = destinationOf(name);
  if (isIOS) {
    await File.createDownloadTask(mediaAddress(url), destination, {
      sessionType: 'background',
      onProgress: ({ bytesWritten, totalBytes }) => onProgress(bytesWritten, totalBytes),
    }).downloadAsync();
  } else {
    const path = `${BlobUtil.fs.dirs.DownloadDir}/${name}`;
    await BlobUtil.config({
      addAndroidDownloads: { useDownloadManager: true, notification: true, title: name, mime: mimeTypeOf(name), path },
    })
      .fetch('GET', mediaAddress(url))
      .progress({ interval: 100 }, (received, total) => onProgress(Number(received), Number(total)));
  }
  return destination.uri;
}
