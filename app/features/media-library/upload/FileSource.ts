import { copyToCache, deleteFile, getFileSize } from '@/device/files';
import { extensionFor } from '@/device/mimeTypes';
import type { PickedFile } from '@/device/types';

/** A file that can be read in ranges for as long as its upload takes. */
export interface FileSource {
  uri: string;
  /** The size of the file at `uri`. The picker may have given the size that it had before it was converted. */
  size: number;
  close: () => Promise<void>;
}

export async function openFile({ uri: picked, type }: PickedFile, uploadId: string): Promise<FileSource> {
  // Another app only lends such a file, and chooses its name. So it is copied.
  const isLent = picked.startsWith('content://');
  const uri = isLent ? await copyToCache(picked, `${uploadId}.${extensionFor(type) ?? 'bin'}`) : picked;
  const close = async () => (isLent ? deleteFile(uri).catch(() => {}) : undefined);
  try {
    return { uri, size: await getFileSize(uri), close };
  } catch (error) {
    await close();
    throw error;
  }
}
