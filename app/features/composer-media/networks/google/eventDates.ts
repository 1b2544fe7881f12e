import type { PostDetails } from '@/foundation/records';
import { MINUTE } from '@/foundation/time';

export type Edge = 'start' | 'end';

const LEAST_GAP = 5 * MINUTE;

/** What can be picked for the start or the end of an event. */
export function boundsOf(edge: Edge, details: PostDetails | undefined, now: number) {
  const start = Date.parse(details?.start ?? '');
  const end = Date.parse(details?.end ?? '');
  if (edge === 'end') return { minimumDate: (start || now) + LEAST_GAP };
  return { minimumDate: now + LEAST_GAP, maximumDate: end ? end - LEAST_GAP : undefined };
}
