import type { Media, MediaType } from '@/core/records';

import { pictureUrl } from '../pictures';
import type { Db, MediaRow, WorkspaceRow } from './db';
import { storeFile } from './files';

/** Where the networks take a medium of this type and shape. */
export function validityOf(type: MediaType, width = 1, height = 1): Media['validity'] {
  const isVideo = type === 'video';
  const isUpright = height > width;
  const fitsFeed = isVideo || (width / height >= 0.8 && width / height <= 1.91);
  return {
    facebook: { post: true, story: type !== 'gif', reel: isVideo && isUpright },
    instagram: { post: type !== 'gif' && fitsFeed, story: type !== 'gif', reel: isVideo },
    youtube: { video: isVideo, short: isVideo && isUpright },
    google: type === 'photo',
    tiktok: type !== 'gif',
  };
}

/** Reads PNG, GIF and JPEG. The app shows a medium without a size as a square. */
function sizeOf(bytes: Buffer): { width?: number; height?: number } {
  if (bytes.length < 24) return {};
  if (bytes.toString('latin1', 1, 4) === 'PNG')
    return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
  if (bytes.toString('latin1', 0, 3) === 'GIF') return { width: bytes.readUInt16LE(6), height: bytes.readUInt16LE(8) };
  for (let at = 2; at + 9 < bytes.length && bytes[at] === 0xff; at += 2 + bytes.readUInt16BE(at + 2)) {
    const isFrame = [0xc0, 0xc1, 0xc2].includes(bytes.readUInt8(at + 1));
    if (isFrame) return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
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

export function addMedia(db: Db, workspace: WorkspaceRow, { name, type, fileType, bytes, inLibrary }: MediaFile) {
  const path = storeFile(db, { bytes, type: fileType });
  const size = type === 'video' ? {} : sizeOf(bytes);
  // Nothing here can decode a video, so its frames are drawn.
  const thumbnails = [1, 2, 3].map(frame => ({
    small: pictureUrl(db, 'landscape', `${name} ${frame}`, 320, 180),
    real: pictureUrl(db, 'landscape', `${name} ${frame}`, 960, 540),
  }));
  const medium: MediaRow = {
    id: db.nextId(),
    name,
    type,
    path,
    ...size,
    ...(type === 'video' ? { thumbnails, default_thumbnail: 0 } : { thumbnail: path }),
    validity: validityOf(type, size.width, size.height),
    inLibrary,
    labels: [],
  };
  workspace.media.unshift(medium);
  return medium;
}
