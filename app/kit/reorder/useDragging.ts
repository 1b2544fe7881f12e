import { useEffect, useState } from 'react';
import { withinTime } from '@/foundation/utils/withinTime';

export type Dragging = typeof import('./dragging');

/** After this time, a browser with a poor connection shows the items without dragging. */
const TIME_LIMIT = 3000;

let library: Dragging | undefined;

/** Await it before showing a list, which otherwise stays empty until the library has come. */
export const loadDragging = () =>
  withinTime(
    TIME_LIMIT,
    import('./dragging').then(
      loaded => void (library = loaded),
      () => {},
    ),
  );

/**
 * Undefined while the library is loading, and null for a list without it, whose items move by keyboard only. This is
 * decided once for each list: a later change would remount the items, and close what is open in them.
 */
export function useDragging() {
  const [dragging, settle] = useState<Dragging | null | undefined>(library);
  useEffect(() => {
    if (dragging === undefined) void loadDragging().then(() => settle(library ?? null));
  }, [dragging]);
  return dragging;
}
