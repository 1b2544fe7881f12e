import { File } from 'expo-file-system';
import type { LocalFile } from './types';

/** Adds a picked file to a multipart form. The HTTP client writes the request's Content-Type, with the boundary. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: LocalFile) {
  // Expo's `fetch` reads a part through `bytes`; XMLHttpRequest hands the enumerable fields to the native side.
  const part = Object.defineProperty({ uri, name, type }, 'bytes', { value: () => new File(uri).bytes() });
  form.append(field, part as unknown as Blob);
}
