import { reportMessage } from '@/device/crashReports';
import { downloadFile, isDownloadNameTaken } from '@/device/downloads';
import { copyToCache, deleteFile, downloadToCache, writeDocument } from '@/device/files';
import { requestGalleryPermission, saveToGallery } from '@/device/gallery';
import type { DownloadItem, SavedMedia } from '@/device/types';
import { toWebUrl } from './browser';
import { fileNameOf, withMediaExtension } from './fileNames';

export const galleryAlbum = 'Kavori';

const progressInterval = 100;

interface DownloadResult {
  uri: string;
  originalMedia: DownloadItem;
}

const downloadedFiles: string[] = [];

export const KavoriDownloaderToolSession = {
  /** Deletes all downloaded files, once the gallery has its copies. Never fails. */
  async dispose() {
    await Promise.allSettled(downloadedFiles.splice(0).map(deleteFile));
  },
};

/** The items of one post share their title. */
async function freeName(wanted: string, used: Set<string>) {
  let name = wanted;
  for (let number = 2; used.has(name) || (await isDownloadNameTaken(name)); number++) {
    name = wanted.replace(/\.[^.]*$/, extension => ` (${number})${extension}`);
  }
  used.add(name);
  return name;
}

/** One after the other; the results stand in the order of the items. The first failure ends it. */
export async function downloadMediaToDirectory(
  items: readonly DownloadItem[],
  onProgress: (index: number, received: number, total: number) => void,
) {
  const results: DownloadResult[] = [];
  const usedNames = new Set<string>();
  for (const [index, item] of items.entries()) {
    // A host may take long to send its first byte.
    onProgress(index, 0, 0);
    let lastReport = 0;
    const progress = (received: number, total: number) => {
      if (Date.now() - lastReport < progressInterval) return;
      lastReport = Date.now();
      onProgress(index, received, total);
    };
    try {
      const uri = await downloadFile(toWebUrl(item.path), await freeName(fileNameOf(item), usedNames), progress);
      downloadedFiles.push(uri);
      results.push({ uri, originalMedia: item });
    } catch (error) {
      reportMessage('Download file error', { media: JSON.stringify(item) });
      throw error;
    }
  }
  if (results.length === 0)
    reportMessage('Download media to directory error', { completeMedia: JSON.stringify(items) });
  return results;
}

/** One after the other; the saved media stand in the order of the results. The first failure ends it. */
export async function saveToCameraRoll(results: readonly DownloadResult[]) {
  const saved: SavedMedia[] = [];
  for (const result of results) {
    try {
      saved.push({ ...(await saveToGallery(result.uri, galleryAlbum)), originalMedia: result.originalMedia });
    } catch (error) {
      reportMessage('Save asset error', {
        completeMedia: JSON.stringify(results),
        media: JSON.stringify(result),
        message: error instanceof Error ? error.message : String(error),
      });
      throw error;
    }
  }
  return saved;
}

/** Asks for the media permissions that this Android version needs, if they are missing. Never fails. */
export const hasAndroidPermission = () => requestGalleryPermission();

/** A temporary copy under the file's own name. The query stays out of the name: apps tell a file by its ending. */
export async function urlToLocalFile({ path, type }: DownloadItem) {
  const url = toWebUrl(path);
  const name = url.replace(/[?#].*/, '').replace(/.*\//, '');
  return downloadToCache(url, withMediaExtension(name, type));
}

export const convertBase64ToLocalUri = (dataUrl: string, fileName: string) =>
  writeDocument(fileName, dataUrl.slice(dataUrl.indexOf(',') + 1));

/** Android no longer tells the path behind a content address, so the file address is that of a copy. */
export const convertAndroidMediaURI = (uri: string) => copyToCache(uri);
