import { openFile } from '../browserFiles';
import type { GalleryEntry } from '../types';
import { device } from './state';

export const requestGalleryPermission = async () => device.galleryAllowed;

export const hasGalleryPermission = async () => device.galleryAllowed;

export async function saveToGallery(uri: string, album?: string): Promise<GalleryEntry> {
  if (!device.galleryAllowed) throw new Error('Permission denied');
  const file = await openFile(uri);
  device.gallery.push({ album, file });
  const image = { uri, filename: file.name, fileSize: file.size };
  return { node: { image, timestamp: 0, type: file.type.startsWith('video/') ? 'video' : 'image' } };
}
