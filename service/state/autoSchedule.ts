// Finds a timeslot for a post.
import type { Account } from '@/foundation/records';

import type { WorkspaceRow } from './db';
import { scheduleOf, slotsBetween } from './postingSchedule';
import { day, iso } from './time';

const horizon = 365 * day;

interface SlotWish {
  /** In the order of preference; "" stands for the slots without a label. */
  labels: string[];
  /** `earliest` and `latest` are included. */
  earliest: number;
  latest: number;
  /** Takes the first slot even if it is taken. */
  atTop: boolean;
}

/** Gives the time of the slot, if one is free. With `atTop`, the waiting posts make room by moving on one slot each. */
export function takeSlot(workspace: WorkspaceRow, account: Account, timeZone: string, wish: SlotWish) {
  const { labels, earliest, latest, atTop } = wish;
  const slots = slotsBetween(scheduleOf(workspace, account), timeZone, { start: earliest, end: earliest + horizon });
  const queue = workspace.posts
    .filter(({ account_id, state }) => account_id === account.id && /^(scheduled|approved)/.test(state))
    .map(post => ({ post, due: Date.parse(post.scheduled_at ?? '') }));

  for (const wanted of labels) {
    const times = slots.filter(({ label }) => (label?.name ?? '') === wanted).map(({ instant }) => instant);
    const firstFree = times.findIndex(time => !queue.some(({ due }) => due === time));
    const time = times[atTop ? 0 : firstFree];
    if (firstFree < 0 || time === undefined || time > latest) continue;

    for (const { post, due } of atTop ? queue : []) {
      const place = times.indexOf(due);
      if (place >= 0 && place < firstFree) post.scheduled_at = iso(times[place + 1]!);
    }
    return iso(time);
  }
  return undefined;
}
