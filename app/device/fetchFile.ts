import { mediaAddress } from './mediaAddress';

/** Android has no time limit of its own. */
const TIME_LIMIT = 15_000;

/** Loads a small file whole, and gives what `read` makes of it. */
export async function fetchFile<Content>(uri: string, read: (response: Response) => Promise<Content>) {
  const connection = new AbortController();
  const limit = setTimeout(() => connection.abort(), TIME_LIMIT);
  try {
    const response = await fetch(mediaAddress(uri), { signal: connection.signal });
    if (!response.ok) throw new Error(`The file could not be loaded: ${response.status}`);
    return await read(response);
  } finally {
    clearTimeout(limit);
  }
}
