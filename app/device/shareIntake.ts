import * as Linking from 'expo-linking';
import { clearSharedPayloads, getResolvedSharedPayloadsAsync, getSharedPayloads } from 'expo-sharing';
import { AppState } from 'react-native';
import { reportError } from './crashReports';
import { copyToCache } from './files';
import { incoming } from './incoming';
import { mimeTypeOf } from './mimeTypes';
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

async function fileShare(): Promise<SharedContent> {
  const entries: SharedEntry[] = [];
  for (const payload of await getResolvedSharedPayloadsAsync()) {
    if (isText(payload) || !payload.contentUri) continue;
    // Clearing the share deletes the library's own copies.
    const data = await copyToCache(payload.contentUri);
    entries.push({ data, mimeType: payload.contentMimeType ?? mimeTypeOf(data) ?? 'application/octet-stream' });
  }
  return { target: 'composer', entries };
}

async function takeShare() {
  const payloads = getSharedPayloads();
  if (payloads.length === 0) return;
  try {
    // Resolving a link would call its server, and fail offline.
    incoming.share.emit(payloads.every(isText) ? textShare(payloads.map(({ value }) => value)) : await fileShare());
  } finally {
    // Another share may have come while the files were copied.
    if (JSON.stringify(getSharedPayloads()) === JSON.stringify(payloads)) clearSharedPayloads();
  }
}

let taking = Promise.resolve();

// One share announces itself twice, by a link and by the app's coming to the front: one look at a time.
function lookForShare() {
  taking = taking.then(takeShare).catch(reportError);
}

/** Each share once, also the one that has started the app. */
export function onSharedContent(listener: (content: SharedContent) => void): Unsubscribe {
  const stopListening = incoming.share.listen(listener);
  const signals = [Linking.addEventListener('url', lookForShare), AppState.addEventListener('change', lookForShare)];
  lookForShare();
  return () => {
    stopListening();
    for (const signal of signals) signal.remove();
  };
}
