import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { isAndroid, isBrowser } from './platform';
import type { Unsubscribe } from './types';

const WATCH_INTERVAL = 1000;

/** False when the text has not reached the clipboard, as in a browser that forbids it. */
export const copyToClipboard = (text: string) => setStringAsync(text).catch(() => false);

/** Tells of each text that is copied from now on, in any app. Android only: elsewhere, each look would ask the user. */
export function onTextCopied(listener: (text: string) => void): Unsubscribe {
  if (!isAndroid || isBrowser) return () => {};
  let known: string | undefined;
  let isWatching = true;

  async function look() {
    const text = await getStringAsync().catch(() => '');
    if (known === undefined) known = text;
    // An app in the background is told that the clipboard is empty.
    if (!isWatching || !text || text === known) return;
    known = text;
    listener(text);
  }

  void look();
  const timer = setInterval(look, WATCH_INTERVAL);
  return () => {
    isWatching = false;
    clearInterval(timer);
  };
}
