import type { Wall } from '@/foundation/time';

/** A time of day as it is being typed. */
export interface Clock {
  hours: string;
  minutes: string;
  /** None on the 24-hour clock. */
  half?: 'AM' | 'PM';
}

export const twoDigits = (value: number | string) => String(value).padStart(2, '0');

export function clockOf(wall: Wall, isMilitary: boolean): Clock {
  const minutes = twoDigits(wall.minute());
  if (isMilitary) return { hours: twoDigits(wall.hour()), minutes };
  return { hours: twoDigits(wall.hour() % 12 || 12), minutes, half: wall.hour() < 12 ? 'AM' : 'PM' };
}

/** Users of the 24-hour clock may type its hours on the 12-hour clock too: "18" then means "06" PM, and "00" "12" AM. */
export function readClock(clock: Clock): Clock {
  const hours = Number(clock.hours);
  if (!clock.half || hours > 23 || (hours <= 12 && clock.hours !== '00')) return clock;
  return { ...clock, hours: twoDigits(hours % 12 || 12), half: hours < 12 ? 'AM' : 'PM' };
}

const isBetween = (digits: string, least: number, most: number) =>
  digits !== '' && Number(digits) >= least && Number(digits) <= most;

export const hasHours = ({ hours, half }: Clock) => (half ? isBetween(hours, 1, 12) : isBetween(hours, 0, 23));
export const hasMinutes = ({ minutes }: Clock) => isBetween(minutes, 0, 59);

/** The day at the typed time. Undefined if that is no valid time. */
export function atClock(day: Wall, typed: Clock): Wall | undefined {
  const clock = readClock(typed);
  if (!hasHours(clock) || !hasMinutes(clock)) return undefined;
  const hours = clock.half ? (Number(clock.hours) % 12) + (clock.half === 'PM' ? 12 : 0) : Number(clock.hours);
  return day.startOf('day').hour(hours).minute(Number(clock.minutes));
}
