import { randomUUID } from 'expo-crypto';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { mediaHeaders } from './mediaHeaders';

/** In a folder of its own, so that files of the same name don't meet. */
function newCacheFile(name: string) {
  const folder = new Directory(Paths.cache, 'files', randomUUID());
  folder.create({ intermediates: true });
  return new File(folder, name.replace(/[/\\]|^\.+/g, '') || 'file');
}

export const getFileSize = async (uri: string) => new File(uri).size;

/** Reads no more than is asked for, which `File.slice` would. */
export async function readFileRange(uri: string, start: number, end: number): Promise<Uint8Array> {
  const file = new File(uri);
  const handle = file.open(FileMode.ReadOnly);
  try {
    handle.offset = start;
    return handle.readBytes(Math.min(end, file.size) - start);
  } finally {
    handle.close();
  }
}

/** Makes a "file://" address of a "content://" one, and keeps a file that its owner is about to delete. */
export async function copyToCache(uri: string) {
  const original = new File(uri);
  const copy = newCacheFile(original.name);
  await original.copy(copy);
  return copy.uri;
}

/** For media of the service that another app is to get. The caller deletes the file afterwards. */
export async function downloadToCache(url: string, name: string) {
  return (await File.downloadFileAsync(url, newCacheFile(name), { headers: mediaHeaders(url) })).uri;
}

export async function writeDocument(name: string, base64: string) {
  const file = new File(Paths.document, name);
  file.create({ overwrite: true });
  file.write(base64, { encoding: 'base64' });
  return file.uri;
}

export async function deleteFile(uri: string) {
  const file = new File(uri);
  if (file.exists) file.delete();
}
