import { fetchFile } from './fetchFile';
import type { LocalFile } from './types';

export async function appendFile(form: FormData, field: string, { uri, name, type }: LocalFile) {
  const response = await fetchFile(uri);
  form.append(field, new Blob([await response.blob()], { type }), name);
}
