import { mimeTypeOf } from './mimeTypes';

/** The page's files by their "blob:" address. That tells no name, and fetching it would copy the whole file. */
const known = new Map<string, File>();

/** For an address that a library has made. */
export const rememberFile = (uri: string, file: File) => void known.set(uri, file);

/** The type comes from the name, never from a server: the address has the app's origin, and can be opened as a page. */
export function keepFile(content: BlobPart[], name: string) {
  const file = new File(content, name, { type: mimeTypeOf(name) ?? 'application/octet-stream' });
  const uri = URL.createObjectURL(file);
  rememberFile(uri, file);
  return uri;
}

export async function openFile(uri: string) {
  const file = known.get(uri);
  if (file) return file;
  const content = await (await fetch(uri)).blob();
  return new File([content], 'file', { type: content.type });
}

export function dropFile(uri: string) {
  URL.revokeObjectURL(uri);
  known.delete(uri);
}
