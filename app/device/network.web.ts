import type { Unsubscribe } from './types';

export const isOnline = async () => navigator.onLine;

export function watchConnection(listener: (online: boolean) => void): Unsubscribe {
  const watching = new AbortController();
  const { signal } = watching;
  const tell = () => !signal.aborted && listener(navigator.onLine);
  addEventListener('online', tell, { signal });
  addEventListener('offline', tell, { signal });
  // As on phones, the first answer comes after the call has returned.
  queueMicrotask(tell);
  return () => watching.abort();
}
