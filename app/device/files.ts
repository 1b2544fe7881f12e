import { randomUUID } from 'expo-crypto';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { fileIn } from './fileIn';
import { mediaAddress } from './mediaAddress';
import { mediaHeaders } from './mediaHeaders';
import { ownFolders } from './ownFolders';
import type { FileSlice } from './types';

/** In a folder of its own, so that files of the same name don't meet. */
function newCacheFile(name: string) {
  const folder = new Directory(ownFolders(), randomUUID());
  folder.create({ intermediates: true });
  return fileIn(folder, name.replace(/[/\\]|^\.+/g, '') || 'file');
}

function remove(file: File) {
  const folder = file.parentDirectory;
  const entry = folder.parentDirectory.uri === ownFolders().uri ? folder : file;
  if (entry.exists) entry.delete();
}

export async function getFileSize(uri: string) {
  const file = new File(uri);
  // For a missing file, `size` is 0.
  if (!file.exists) throw new Error('The file is gone.');
  return file.size;
}

/** Reads only what is asked for. `File.slice` would read the whole file. */
function readRange(uri: string, start: number, end: number) {
  const handle = new File(uri).open(FileMode.ReadOnly);
  try {
    handle.offset = start;
    return handle.readBytes(end - start);
  } finally {
    handle.close();
  }
}

/** As a file of its own: bytes handed to a request would be turned into base64 on the interface thread. */
export async function sliceFile(uri: string, start: number, end: number): Promise<FileSlice> {
  const bytes = readRange(uri, start, end);
  const slice = newCacheFile('slice');
  try {
    slice.write(bytes);
  } catch (error) {
    remove(slice);
    throw error;
  }
  return { body: { uri: slice.uri }, close: () => remove(slice) };
}

/** Makes a "file://" address of a "content://" one, and keeps a file that its owner is about to delete. */
export async function copyToCache(uri: string, name?: string) {
  const original = new File(uri);
  const copy = newCacheFile(name ?? original.name);
  try {
    await original.copy(copy);
    // On Android, what another app streams, as from a cloud, has a length of 0: its copy is empty, without an error.
    if (copy.size === 0 && uri.startsWith('content://')) {
      const { default: BlobUtil } = await import('react-native-blob-util');
      // It takes the path as it is, without escapes.
      await BlobUtil.fs.cp(uri, decodeURIComponent(copy.uri));
    }
  } catch (error) {
    remove(copy);
    throw error;
  }
  return copy.uri;
}

/** For media of the service that another app is to get. The caller deletes the file afterwards. */
export async function downloadToCache(url: string, name: string) {
  const file = newCacheFile(name);
  // On Android, the address that this gives has lost its escapes.
  await File.downloadFileAsync(mediaAddress(url), file, { headers: mediaHeaders(url) });
  return file.uri;
}

export async function writeDocument(name: string, base64: string) {
  const file = fileIn(Paths.document, name);
  file.create({ overwrite: true });
  file.write(base64, { encoding: 'base64' });
  return file.uri;
}

export const deleteFile = async (uri: string) => remove(new File(uri));
