// Each wait ends early, without an error, when its upload is aborted.
import { watchConnection } from '@/device/network';
import type { Unsubscribe } from '@/device/types';

async function waitFor(signal: AbortSignal, begin: (done: () => void) => Unsubscribe) {
  if (signal.aborted) return;
  let done = () => {};
  const ended = new Promise<void>(resolve => (done = () => resolve()));
  const stop = begin(done);
  signal.addEventListener('abort', done);
  await ended;
  stop();
  signal.removeEventListener('abort', done);
}

export const pause = (milliseconds: number, signal: AbortSignal) =>
  waitFor(signal, done => {
    const timer = setTimeout(done, milliseconds);
    return () => clearTimeout(timer);
  });

/** Tells whether the device was offline. */
export async function untilOnline(signal: AbortSignal) {
  let wasOffline = false;
  await waitFor(signal, done => watchConnection(online => (online ? done() : (wasOffline = true))));
  return wasOffline;
}
