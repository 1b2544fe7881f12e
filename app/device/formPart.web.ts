import type { LocalFile } from './types';

export async function appendFile(form: FormData, field: string, { uri, name, type }: LocalFile) {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`The picture could not be loaded: ${response.status}`);
  form.append(field, new Blob([await response.blob()], { type }), name);
}
