// The weekly posting schedules. The calendar's timeslots and the automatic scheduling both come from here.
import type { Account, Label, Timeslot } from '@/foundation/records';

import { stateOf, type WorkspaceRow } from './db';
import { addDays, dateIn, day, instantAt } from './time';

interface WeeklySlot {
  /** 0 is Monday. */
  weekdays: number[];
  /** "HH:mm" on the clock of the user who asks. */
  time: string;
  type: Timeslot['type'];
  best_time?: boolean;
  /** The workspace's own record, so that an edit shows here too. */
  label?: Label;
}

const workdays = [0, 1, 2, 3, 4];

function seedSchedule({ labels }: WorkspaceRow, position: number): WeeklySlot[] {
  const label = (index: number) => labels[(position + index) % labels.length];
  const minutes = String((position % 4) * 5).padStart(2, '0');
  return [
    { weekdays: workdays, time: `09:${minutes}`, type: 'any', best_time: true },
    { weekdays: [0, 2, 4], time: '12:00', type: 'photo', label: label(0) },
    { weekdays: [0, 2, 4], time: '12:30', type: 'link' },
    { weekdays: [5, 6], time: `11:${minutes}`, type: 'any', label: label(2) },
    { weekdays: [1, 3], time: '15:00', type: 'video', label: label(2) },
    { weekdays: [...workdays, 6], time: `18:${minutes}`, type: 'any' },
    { weekdays: [3, 5], time: '20:30', type: 'reel', best_time: true, label: label(0) },
  ];
}

/**
 * By account id. In every workspace the slots of the second account have no labels, and the third has no schedule.
 * Nor has an account that is connected later: schedules are made in the web application.
 */
const schedulesOf = stateOf(
  (workspace: WorkspaceRow) =>
    new Map(
      workspace.accounts.map(({ id }, position) => {
        const slots = position === 2 ? [] : seedSchedule(workspace, position);
        return [id, position === 1 ? slots.map(slot => ({ ...slot, label: undefined })) : slots];
      }),
    ),
);

/** Empty for an account without a schedule. A label that was deleted has left its slots. */
export const scheduleOf = (workspace: WorkspaceRow, { id }: Pick<Account, 'id'>): WeeklySlot[] =>
  (schedulesOf(workspace).get(id) ?? []).map(slot => ({
    ...slot,
    label: workspace.labels.find(label => label === slot.label),
  }));

/** The slots from the instant `start` up to, and without, `end`, earliest first. */
export function slotsBetween(schedule: WeeklySlot[], timeZone: string, { start, end }: { start: number; end: number }) {
  const first = dateIn(timeZone, start);
  const dates = Array.from({ length: Math.ceil((end - start) / day) + 2 }, (_, days) => addDays(first, days));
  return dates
    .flatMap(date => {
      const weekday = (new Date(date).getUTCDay() + 6) % 7;
      return schedule
        .filter(({ weekdays }) => weekdays.includes(weekday))
        .map(slot => ({ ...slot, instant: instantAt(date, slot.time, timeZone) }));
    })
    .filter(({ instant }) => instant >= start && instant < end)
    .sort((a, b) => a.instant - b.instant);
}
