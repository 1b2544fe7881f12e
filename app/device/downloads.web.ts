import { keepFile } from './browserFiles';
import type { DownloadProgress } from './types';

/** The browser itself numbers files of the same name. */
export const isDownloadNameTaken = async (_name: string) => false;

/** The file stays in the page until `saveToGallery` hands it to the user. */
export async function downloadFile(url: string, name: string, onProgress: DownloadProgress) {
  const response = await fetch(url, { credentials: 'omit' }).catch(() => undefined);
  // In the words of Android's download manager, since the browser counts as Android.
  if (!response?.ok || !response.body) throw new Error(`Download manager failed to download from ${url}`);

  const total = Number(response.headers.get('content-length'));
  const reader = response.body.getReader();
  const chunks: BlobPart[] = [];
  let received = 0;
  for (let step = await reader.read(); !step.done; step = await reader.read()) {
    chunks.push(step.value);
    received += step.value.length;
    onProgress(received, total);
  }
  return keepFile(chunks, name);
}
