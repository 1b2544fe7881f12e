import type { IncomingMessage } from 'node:http';

import { FormFile, isRecord } from './is';
import { refuse } from './reply';

/** As much of the body as has come, even if the connection broke: an upload goes on from there. */
export function readBytes(request: IncomingMessage, cutAfter = Infinity): Promise<Buffer> {
  const { socket } = request;
  const chunks: Buffer[] = [];
  let length = 0;
  request.on('data', (chunk: Buffer) => {
    chunks.push(chunk);
    length += chunk.length;
    if (length >= cutAfter && !socket.destroyed) socket.resetAndDestroy();
  });
  return new Promise(resolve => request.on('close', () => resolve(Buffer.concat(chunks, Math.min(length, cutAfter)))));
}

/** `ids[]=1&ids[]=2` gives a list and `account[url]=…` a record, in queries and in forms. */
function nest(pairs: [string, unknown][]): Record<string, unknown> {
  const fields = new Map<string, unknown>();
  for (const [key, value] of pairs) {
    const [, name = key, inner] = /^(\w+)\[(\w*)\]$/.exec(key) ?? [];
    const earlier = fields.get(name);
    if (inner === undefined) fields.set(name, value);
    else if (inner === '') fields.set(name, [...(Array.isArray(earlier) ? earlier : []), value]);
    else fields.set(name, { ...(isRecord(earlier) ? earlier : {}), [inner]: value });
  }
  return Object.fromEntries(fields);
}

/** `state=` means the same as no `state`. */
export const parseQuery = (query: URLSearchParams) =>
  nest([...query].filter(([key, value]) => value !== '' || key.endsWith('[]')));

async function parseForm(bytes: Buffer, type: string) {
  const form = await new Response(new Uint8Array(bytes), { headers: { 'content-type': type } }).formData();
  const pairs: [string, unknown][] = [];
  // The test that loads the app brings React Native's type of a form with it, which cannot be walked.
  for (const [key, value] of form as unknown as Iterable<[string, string | File]>) {
    const isText = typeof value === 'string';
    pairs.push([key, isText ? value : new FormFile(value.name, value.type, Buffer.from(await value.arrayBuffer()))]);
  }
  return nest(pairs);
}

export async function parseBody(bytes: Buffer, type: string, localize: (json: string) => string): Promise<unknown> {
  if (bytes.length === 0) return undefined;
  try {
    if (type.startsWith('application/json')) return JSON.parse(localize(bytes.toString()));
    if (type.startsWith('multipart/form-data')) return await parseForm(bytes, type);
    return undefined;
  } catch {
    return refuse(400, 'The body of the request cannot be read.');
  }
}
