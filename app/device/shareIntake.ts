import { File } from 'expo-file-system';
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

/** In bytes. No network takes a post that is nearly as long. */
const LONGEST_TEXT = 200_000;

/** Android counts a text file as a text, and gives its address. */
const isText = ({ shareType, value }: SharePayload) =>
  shareType === 'url' || (shareType === 'text' && !value.startsWith('content:'));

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

/** The content of a text file becomes the post's text, not the file's address. */
async function textIn(uri: string) {
  const file = new File(uri);
  if (file.size > LONGEST_TEXT) throw new Error('The text is too long for a post.');
  return (await file.text()).trim();
}

async function fileShare(payloads: SharePayload[]): Promise<SharedContent> {
  const entries: SharedEntry[] = [];
  for (const file of await filesOf(payloads)) {
    if (isText(file) || !file.contentUri) continue;
    // Android says "text/*" if nobody knows the exact type.
    if (/^text\/(plain|markdown|\*)$/.test(file.mimeType ?? '')) {
      entries.push({ data: await textIn(file.contentUri), mimeType: 'text/plain' });
      continue;
    }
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

// A share is announced twice, by a link and as the app comes to the front. One look at a time takes it only once.
function takeInTurn(onFailure: () => void) {
  taking = taking.then(() => takeShare(onFailure)).catch(reportError);
}

/** Each share once, also the one that has started the app. `onFailure`: a file can't be read, or there is no room. */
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
