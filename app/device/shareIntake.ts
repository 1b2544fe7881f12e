import * as Linking from 'expo-linking';
import {
  clearSharedPayloads,
  getResolvedSharedPayloadsAsync,
  getSharedPayloads,
  type SharePayload,
} from 'expo-sharing';
import { AppState } from 'react-native';
import { reportError } from './crashReports';
import { copyToCache } from './files';
import { incoming } from './incoming';
import { mimeTypeOf } from './mimeTypes';
import { isIOS } from './platform';
import { downloaderMark } from './shareTargets.json';
import type { SharedContent, SharedEntry, Unsubscribe } from './types';

const isText = ({ shareType }: { shareType: string }) => shareType === 'text' || shareType === 'url';

/** The library doesn't say which target was chosen, so plugins/withDownloaderTarget.js marks the downloader's texts. */
function textShare(texts: string[]): SharedContent {
  const marked = (text: string) => text.startsWith(downloaderMark);
  return {
    target: texts.some(marked) ? 'downloader' : 'composer',
    entries: texts.map(text => ({
      data: marked(text) ? text.slice(downloaderMark.length) : text,
      mimeType: 'text/plain',
    })),
  };
}

/**
 * Android learns a file's name only by resolving the share. An iPhone has the files at hand, and resolving would call
 * the server of a link that came with them, and fail offline.
 */
async function filesOf(payloads: SharePayload[]) {
  if (isIOS) return payloads.map(payload => ({ ...payload, contentUri: payload.value }));
  return getResolvedSharedPayloadsAsync();
}

async function fileShare(payloads: SharePayload[]): Promise<SharedContent> {
  const entries: SharedEntry[] = [];
  for (const file of await filesOf(payloads)) {
    if (isText(file) || !file.contentUri) continue;
    // Clearing the share deletes the library's own copies.
    const data = await copyToCache(file.contentUri);
    entries.push({ data, mimeType: file.mimeType ?? mimeTypeOf(data) ?? 'application/octet-stream' });
  }
  return { target: 'composer', entries };
}

async function takeShare(onFailure: () => void) {
  const payloads = getSharedPayloads();
  if (payloads.length === 0) return;
  try {
    incoming.share.emit(
      payloads.every(isText) ? textShare(payloads.map(({ value }) => value)) : await fileShare(payloads),
    );
  } catch (error) {
    reportError(error);
    onFailure();
  } finally {
    // Another share may have come while the files were copied.
    if (JSON.stringify(getSharedPayloads()) === JSON.stringify(payloads)) clearSharedPayloads();
  }
}

let taking = Promise.resolve();

// One share announces itself twice, by a link and by the app's coming to the front: one look at a time.
function takeInTurn(onFailure: () => void) {
  taking = taking.then(() => takeShare(onFailure)).catch(reportError);
}

/** Each share once, also the one that has started the app. A failure is a file that can't be read, or has no room. */
export function onSharedContent(listener: (content: SharedContent) => void, onFailure: () => void): Unsubscribe {
  const stopListening = incoming.share.listen(listener);
  const lookForShare = () => takeInTurn(onFailure);
  const signals = [Linking.addEventListener('url', lookForShare), AppState.addEventListener('change', lookForShare)];
  lookForShare();
  return () => {
    stopListening();
    for (const signal of signals) signal.remove();
  };
}
