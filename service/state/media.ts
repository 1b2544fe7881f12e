import type { Media, MediaType } from '@/foundation/records';

import { gifUrl, pictureUrl } from '../pictures';
import type { Db, MediaRow, WorkspaceRow } from './db';
import { motifAbout } from '../seed/subjects';
import { storeFile } from './files';
import { stockPhotoAt } from './stockPhotos';
import { iso } from './time';

/** Where the networks accept a medium of this type. Their limits on size and length are not simulated. */
export function validityOf(type: MediaType): Media['validity'] {
  const isVideo = type === 'video';
  return {
    facebook: { post: true, story: type !== 'gif', reel: isVideo },
    instagram: { post: type !== 'gif', story: type !== 'gif', reel: isVideo },
    youtube: { video: isVideo, short: isVideo },
    google: type === 'photo',
    tiktok: type !== 'gif',
  };
}

/** Exif orientations 5 to 8, in either byte order: a phone stores an upright photo lying on its side. */
const turned = /0112000300000001000[5-8]|12010300010000000[5-8]/;

/** Reads PNG, GIF and JPEG. The app shows a medium without a size as a square. */
function sizeOf(bytes: Buffer): { width?: number; height?: number } {
  if (bytes.length < 24) return {};
  if (bytes.toString('latin1', 1, 4) === 'PNG')
    return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
  if (bytes.toString('latin1', 0, 3) === 'GIF') return { width: bytes.readUInt16LE(6), height: bytes.readUInt16LE(8) };
  for (let at = 2; at + 9 < bytes.length && bytes[at] === 0xff; at += 2 + bytes.readUInt16BE(at + 2)) {
    const isFrame = [0xc0, 0xc1, 0xc2].includes(bytes.readUInt8(at + 1));
    if (!isFrame) continue;
    const [height, width] = [bytes.readUInt16BE(at + 5), bytes.readUInt16BE(at + 7)];
    return turned.test(bytes.toString('hex', 0, at)) ? { width: height, height: width } : { width, height };
  }
  return {};
}

export function mediaTypeOf(fileType: string): MediaType | undefined {
  if (fileType === 'image/gif') return 'gif';
  if (fileType.startsWith('image/')) return 'photo';
  return fileType.startsWith('video/') ? 'video' : undefined;
}

interface MediaFile {
  name: string;
  type: MediaType;
  fileType: string;
  bytes: Buffer;
  inLibrary: boolean;
}

type Stored = Pick<MediaRow, 'name' | 'caption' | 'type' | 'path' | 'width' | 'height' | 'inLibrary'>;

function register(db: Db, workspace: WorkspaceRow, stored: Stored) {
  const { name, type, path } = stored;
  // Nothing here can decode a video, so its frames are drawn.
  const thumbnails = [1, 2, 3].map(frame => ({
    small: pictureUrl(db, 'landscape', `${name} ${frame}`, 320, 180),
    real: pictureUrl(db, 'landscape', `${name} ${frame}`, 960, 540),
  }));
  const medium: MediaRow = {
    id: db.nextId(),
    ...stored,
    ...(type === 'video' ? { thumbnails, default_thumbnail: 0 } : { thumbnail: path }),
    validity: validityOf(type),
    labels: [],
    favorite: false,
    created_at: iso(db.now()),
  };
  workspace.media.unshift(medium);
  return medium;
}

export function addMedia(db: Db, workspace: WorkspaceRow, { name, type, fileType, bytes, inLibrary }: MediaFile) {
  const path = storeFile(db, { bytes, type: fileType });
  return register(db, workspace, { name, type, path, inLibrary, ...(type === 'video' ? {} : sizeOf(bytes)) });
}

/** Nothing here can render a PDF: a drawn picture stands in for each page that can be counted, or at least for one. */
export function addPagesOf(
  db: Db,
  workspace: WorkspaceRow,
  { name, bytes, inLibrary }: Omit<MediaFile, 'type' | 'fileType'>,
) {
  const pages = bytes.toString('latin1').match(/\/Type\s*\/Page\b/g)?.length ?? 1;
  return Array.from({ length: Math.min(pages, 100) }, (_, index) => {
    const page = { name: `${name} ${index + 1}`, width: 640, height: 800 };
    const path = pictureUrl(db, 'checklist', page.name, page.width, page.height);
    return register(db, workspace, { ...page, type: 'photo', path, inLibrary });
  });
}

/**
 * Fetches nothing: the service's own addresses are taken as they are, and for any other a clip or a drawn picture
 * stands in. Gives nothing for what is no web address or has "missing" in it.
 */
export function addMediaFromUrl(
  db: Db,
  workspace: WorkspaceRow,
  { url, ...given }: { url: string } & Pick<Stored, 'name' | 'caption' | 'inLibrary'>,
) {
  const address = URL.canParse(url) ? new URL(url) : undefined;
  if (!address?.protocol.startsWith('http') || url.includes('missing')) return undefined;
  const name = given.name ?? (address.pathname.split('/').at(-1) || address.host);
  const isVideo = /\.(mp4|mov|webm)$/i.test(address.pathname);
  const type = isVideo ? 'video' : /\.gif$/i.test(address.pathname) ? 'gif' : 'photo';
  const standIns = {
    photo: { path: pictureUrl(db, motifAbout(name), name, 1080, 810), width: 1080, height: 810 },
    video: { path: `${db.origin}/clips/fjord.mp4`, width: 640, height: 360 },
    gif: { path: gifUrl(db, 'camp', name, 320, 240), width: 320, height: 240 },
  };
  const file = address.origin === db.origin ? ownFileAt(db, address) : standIns[type];
  return file && register(db, workspace, { ...given, name, type, ...file });
}

function ownFileAt(db: Db, address: URL) {
  if (address.pathname.startsWith('/unsplash/')) return stockPhotoAt(db, address);
  const [, width, height] = /\/(\d+)x(\d+)\.\w+$/.exec(address.pathname) ?? [];
  return { path: address.href, ...(width && { width: Number(width), height: Number(height) }) };
}

/** The same file under a new id, outside the library. */
export function copyMedia(db: Db, workspace: WorkspaceRow, original: MediaRow) {
  const copy = { ...original, id: db.nextId(), inLibrary: false, labels: [], favorite: false };
  workspace.media.push(copy);
  return copy;
}
