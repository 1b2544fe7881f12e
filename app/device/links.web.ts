import { incoming } from './incoming';

export const onIncomingLink = incoming.link.listen;

export async function openInSystem(url: string) {
  if (!/^(https?|mailto|blob):/i.test(url)) throw new Error('No app can open this address.');
  window.open(url, '_blank', 'noopener,noreferrer');
}

/** A page can't open the browser's settings. */
export async function openAppSettings() {}
