import type { AppThunk } from '@/core/hooks';
import { errorTexts, succeeded } from '@/core/request';
import { reportMessage } from '@/device/crashReports';
import { hasGalleryPermission } from '@/device/gallery';
import type { DownloadItem, SavedMedia } from '@/device/types';
import { extractUrls } from '@/foundation/text';
import { downloadMediaToDirectory, KavoriDownloaderToolSession, saveToCameraRoll } from '@/foundation/utils/downloads';
import { validateUrl } from '@/foundation/utils/links';
import { AppStrings, translate } from '@/i18n';
import { downloadMedia, refreshRecentDownloads } from '../actions';

export interface Progress {
  /** Of the file under way, from 0. */
  index: number;
  received: number;
  total: number;
  numberOfDownloads: number;
}

export type Outcome =
  { kind: 'saved'; media: SavedMedia[] } | { kind: 'noPermission' } | { kind: 'failed'; text: string };

/** The text, if it is a single address. `validateUrl` alone would accept two, as it encodes the blank between them. */
export function addressIn(text: string) {
  const address = text.trim();
  return extractUrls(address).length <= 1 && validateUrl(address) ? address : undefined;
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

function failure(error: unknown, text = messageOf(error)): Outcome {
  reportMessage('Download media error', { error: messageOf(error) });
  return { kind: 'failed', text };
}

async function fetchAndSave(items: DownloadItem[], onProgress: (progress: Progress) => void): Promise<Outcome> {
  const report = (index: number, received: number, total: number) =>
    onProgress({ index, received, total, numberOfDownloads: items.length });

  let files;
  try {
    files = await downloadMediaToDirectory(items, report);
    // Reports are thinned out, so the last one is rarely that of the last byte.
    report(items.length - 1, 1, 1);
  } catch (error) {
    return failure(error, translate(AppStrings.TOOLS_PROVIDED_URL_NOT_ACCESSIBLE));
  }

  try {
    const media = await saveToCameraRoll(files);
    void KavoriDownloaderToolSession.dispose();
    return { kind: 'saved', media };
  } catch (error) {
    const outcome = failure(error);
    return (await hasGalleryPermission()) ? outcome : { kind: 'noPermission' };
  }
}

/** Has the service find the media behind an address, and brings them into the album. Never rejects. */
export const download =
  (url: string, onProgress: (progress: Progress) => void): AppThunk<Promise<Outcome>> =>
  async dispatch => {
    const nothing = translate(AppStrings.TOOLS_COULD_NOT_DOWNLOAD_MEDIA);
    const result = await dispatch(downloadMedia(url));
    if (!succeeded(result)) {
      const { status, data } = result?.payload ?? {};
      reportMessage('Generate media error', { url, status, errors: errorTexts(data) });
      return failure('The request failed', nothing);
    }

    const items = Array.isArray(result.payload.payload) ? result.payload.payload : [];
    if (items[0]?.error) return failure(items[0].error);
    if (items.length === 0) {
      reportMessage('Navigate to downloaded media error', { url });
      return { kind: 'failed', text: nothing };
    }

    const outcome = await fetchAndSave(items, onProgress);
    // Even a run that failed may have saved its first files.
    dispatch(refreshRecentDownloads(true));
    return outcome;
  };
