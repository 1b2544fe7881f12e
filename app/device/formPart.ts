import { File } from 'expo-file-system';
import { fetchFile } from './fetchFile';
import type { LocalFile } from './types';

/** Adds a picked file to a multipart form. The HTTP client writes the request's Content-Type, with the boundary. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: LocalFile) {
  // An account that is only renamed sends its present picture again, which lies on the web.
  const loaded = /^https?:/i.test(uri) ? await fetchFile(uri, response => response.bytes()) : undefined;
  // On phones `fetch` is Expo's: it refuses React Native's `{ uri }` parts and reads a file through `bytes`.
  form.append(field, { name, type, bytes: async () => loaded ?? new File(uri).bytes() } as unknown as Blob);
}
