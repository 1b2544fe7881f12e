import { mimeTypeOf } from './mimeTypes';

/** A file of the browser is a "blob:" address, which tells no name. */
const names = new Map<string, string>();

/** The type comes from the name, never from a server: the address has the app's origin, and can be opened as a page. */
export function keepFile(content: BlobPart[], name: string) {
  const uri = URL.createObjectURL(new Blob(content, { type: mimeTypeOf(name) ?? 'application/octet-stream' }));
  names.set(uri, name);
  return uri;
}

export async function openFile(uri: string) {
  const content = await (await fetch(uri)).blob();
  return new File([content], names.get(uri) ?? 'file', { type: content.type });
}

export function dropFile(uri: string) {
  URL.revokeObjectURL(uri);
  names.delete(uri);
}
