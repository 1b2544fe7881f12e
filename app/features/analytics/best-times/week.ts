import type { BestTimes } from '@/foundation/records';
import { getTimeOnly, type Wall } from '@/foundation/time';
import { isRecord } from '@/foundation/utils/isRecord';
import type { Translate } from '@/i18n';

/** As the service names them in English. */
const names = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;

export interface Weekday {
  name: string;
  /** Monday is 1, Sunday 7. */
  number: number;
  /** For each hour from midnight on. None where the service has left the day out. */
  scores?: readonly number[];
}

export const hasBestTimes = (times: BestTimes | undefined): times is Record<string, number[]> =>
  isRecord(times) && Object.keys(times).length > 0;

/** The service names the days in the user's language if it knows that, and in English otherwise. */
export function weekdaysOf(times: Record<string, number[]>, startsOnMonday: boolean, translate: Translate): Weekday[] {
  const days = names.map((english, index) => {
    const name = translate(`analytics.${english.toLowerCase() as Lowercase<typeof english>}`);
    const scores = times[name] ?? times[english];
    return { name, number: index + 1, scores: Array.isArray(scores) ? scores : undefined };
  });
  return startsOnMonday ? days : [...days.slice(-1), ...days.slice(0, -1)];
}

/** From the hour at which the user's day starts until midnight. */
export function hoursFrom(startDayAt: string | null | undefined) {
  const first = Math.min(23, parseInt(getTimeOnly(startDayAt) ?? '0', 10));
  return Array.from({ length: 24 - first }, (_, index) => first + index);
}

/** `share` is the hour's score against the week's best. */
export const heatColor = (share: number) =>
  share > 0 ? `rgba(0, 195, 255,${Math.max(0.05, Number(share.toFixed(3)))})` : 'rgba(235,237,240,0.2)';

/** The next such weekday at that hour. Today's weekday means next week's. */
export function nextSlot(now: Wall, weekday: number, hour: number): Wall {
  const daysAhead = (weekday - now.day() + 7) % 7 || 7;
  return now.startOf('day').add(daysAhead, 'day').hour(hour);
}
