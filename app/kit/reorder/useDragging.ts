import { useEffect, useState } from 'react';
import { withinTime } from '@/foundation/utils/withinTime';

export type Dragging = typeof import('./dragging');

/** Over a poor connection a browser shows the items sooner without it. */
const TIME_LIMIT = 3000;

let library: Dragging | undefined;

/** Await it before showing a list, which else stays empty until then. */
export const loadDragging = () =>
  withinTime(
    TIME_LIMIT,
    import('./dragging').then(
      loaded => void (library = loaded),
      () => {},
    ),
  );

/**
 * Nothing while the library is loading, and null for a list that goes without: its items move by keyboard only. That
 * is settled once for each list, since a change builds the items anew, which closes what is open in them.
 */
export function useDragging() {
  const [dragging, settle] = useState<Dragging | null | undefined>(library);
  useEffect(() => {
    if (dragging === undefined) void loadDragging().then(() => settle(library ?? null));
  }, [dragging]);
  return dragging;
}
