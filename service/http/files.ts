import { readFileSync, statSync } from 'node:fs';
import path from 'node:path';

import { Reply } from './reply';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Players ask for videos in ranges, and some play nothing without them. */
export function fileReply(bytes: Buffer, type: string, range?: string): Reply {
  const headers = { 'content-type': type, 'accept-ranges': 'bytes', 'x-content-type-options': 'nosniff' };
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!first && !last) return new Reply(200, bytes, headers);
  const start = first ? Number(first) : Math.max(0, bytes.length - Number(last));
  const end = first && last ? Math.min(Number(last), bytes.length - 1) : bytes.length - 1;
  if (start > end) return new Reply(416, undefined, { 'content-range': `bytes */${bytes.length}` });
  const part = bytes.subarray(start, end + 1);
  return new Reply(206, part, { ...headers, 'content-range': `bytes ${start}-${end}/${bytes.length}` });
}

/** The file that an address names inside a folder, never one outside it. */
export function fromFolder(folder: string, address: string, range?: string): Reply | undefined {
  try {
    const file = path.join(folder, decodeURIComponent(address));
    if (!file.startsWith(folder + path.sep) || !statSync(file).isFile()) return undefined;
    return fileReply(readFileSync(file), types[path.extname(file)] ?? 'application/octet-stream', range);
  } catch {
    return undefined;
  }
}
