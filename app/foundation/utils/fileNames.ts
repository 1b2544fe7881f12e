import { extensionOf, mimeTypeOf } from '@/device/mimeTypes';
import { isAndroid } from '@/device/platform';
import type { DownloadItem } from '@/device/types';

const maxTitleBytes = 200;

/** Titles come from strangers' posts. "%" goes too, since a path is percent-decoded on its way to the file system. */
export function replaceSpecialCharsFromFileName(name: string) {
  const allowed = isAndroid ? name.replace(/[<>*":#?|.]/g, '') : name;
  return allowed.replace(/[/\\%\p{Cc}]/gu, '').replace(/^[.\s]+/, '');
}

/** A character that the cut splits becomes U+FFFD. */
export function truncateFileName(name: string) {
  const bytes = new TextEncoder().encode(name);
  return bytes.length > maxTitleBytes ? new TextDecoder().decode(bytes.subarray(0, maxTitleBytes)) : name;
}

export function getFileName(name: string, extension: string) {
  const title = truncateFileName(replaceSpecialCharsFromFileName(name)) || `kavori-${Date.now()}`;
  return `${title}.${extension}`;
}

function decoded(title: string) {
  try {
    return decodeURIComponent(title);
  } catch {
    // "100% cotton" is no encoded text.
    return title;
  }
}

const usualExtension = { photo: 'jpg', gif: 'gif', video: 'mp4' } satisfies Record<DownloadItem['type'], string>;

/** The name with an ending that tells its type: the address of a file may lack one, and the gallery needs it. */
export const withMediaExtension = (name: string, type: DownloadItem['type']) =>
  mimeTypeOf(name) ? name : `${name}.${usualExtension[type]}`;

export function fileNameOf({ path, type, name }: DownloadItem) {
  const query = /^[^?#]*\?([^#]*)/.exec(path)?.[1];
  const title = name || new URLSearchParams(query).get('title') || '';
  const extension = (type !== 'video' && extensionOf(path)) || usualExtension[type];
  return getFileName(decoded(title), extension);
}
