import { fetchFile } from './fetchFile';
import type { LocalFile } from './types';

export async function appendFile(form: FormData, field: string, { uri, name, type }: LocalFile) {
  const content = await fetchFile(uri, response => response.blob());
  form.append(field, new Blob([content], { type }), name);
}
