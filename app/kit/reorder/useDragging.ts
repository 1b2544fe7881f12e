import { useEffect, useSyncExternalStore } from 'react';
import { observable } from '@/foundation/utils/observable';

const loaded = observable<typeof import('./dragging') | undefined>(undefined);

// After a failure the items still show and move by keyboard, and the next list asks again.
const load = () => void import('./dragging').then(loaded.set, () => {});

/** Nothing until the library has loaded. */
export function useDragging() {
  useEffect(() => load(), []);
  return useSyncExternalStore(loaded.subscribe, loaded.get);
}
