import { File } from 'expo-file-system';
import type { LocalFile } from './types';

// An account that is only renamed sends its present picture again, which lies on the web.
async function read(uri: string) {
  if (!/^https?:/i.test(uri)) return new File(uri).bytes();
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`The picture could not be loaded: ${response.status}`);
  return response.bytes();
}

/** Adds a picked file to a multipart form. The HTTP client writes the request's Content-Type, with the boundary. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: LocalFile) {
  // On phones `fetch` is Expo's: it refuses React Native's `{ uri }` parts and reads a file through `bytes`.
  form.append(field, { name, type, bytes: () => read(uri) } as unknown as Blob);
}
