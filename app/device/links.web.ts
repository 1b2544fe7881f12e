import { incoming } from './incoming';
import type { Unsubscribe } from './types';

/**
 * A page that the app has not opened, such as WordPress's, has no opener to hand its link to. It broadcasts the link,
 * which only a page of the app's own origin can do, and is told when it has arrived.
 */
export function onIncomingLink(listener: (url: string) => void): Unsubscribe {
  const otherPages = new BroadcastChannel('links');
  otherPages.addEventListener('message', ({ data }: MessageEvent<{ url?: unknown } | null>) => {
    if (typeof data?.url !== 'string') return;
    otherPages.postMessage({ taken: data.url });
    listener(data.url);
  });
  const stop = incoming.link.listen(listener);
  return () => {
    otherPages.close();
    stop();
  };
}

export async function openInSystem(url: string) {
  if (!/^(https?|mailto|blob):/i.test(url)) throw new Error('No app can open this address.');
  window.open(url, '_blank', 'noopener,noreferrer');
}

/** A page can't open the browser's settings. */
export async function openAppSettings() {}
