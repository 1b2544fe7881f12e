import { useEffect, useSyncExternalStore } from 'react';
import { observable } from '@/foundation/utils/observable';

const loaded = observable<typeof import('./dragging') | undefined>(undefined);

/**
 * Await it before showing a list of fields: its rows are built anew when the library arrives, and would lose the focus.
 * After a failure the items still show and move by keyboard, and the next list asks again.
 */
export const loadDragging = () => import('./dragging').then(loaded.set, () => {});

/** Nothing until the library has loaded. */
export function useDragging() {
  useEffect(() => void loadDragging(), []);
  return useSyncExternalStore(loaded.subscribe, loaded.get);
}
