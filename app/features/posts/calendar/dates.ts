// Days and hours are counted on the user's wall clock, where every day has 24 hours.
import type { Holiday, Post, Timeslot } from '@/foundation/records';
import { weekdaysOf } from '@/foundation/tables/timeUnits';
import { dateFormat, type Time, type Wall } from '@/foundation/time';
import { monthNames } from '@/i18n';

/** The numbers are stored on the device. "daily" is the list. */
export const calendarMode = { monthly: 0, weekly: 1, daily: 2 } as const;

export type CalendarMode = (typeof calendarMode)[keyof typeof calendarMode];

/** What a day of the month or an hour of the week holds. A list without entries is left out. */
export interface Cell {
  fullDate: Wall;
  posts?: Post[];
  timeslots?: Timeslot[];
}

export interface MonthDay {
  fullDate: Wall;
  /** As in the maps of `time.groupByDay`. */
  key: string;
  isCurrentDate: boolean;
  isPreviousDate: boolean;
  /** The day belongs to the month before or after the shown one. It can be pressed all the same. */
  disabled: boolean;
}

export type WeekDay = ReturnType<typeof getDaysOfWeekFromDate>[number];

const WEEKS_IN_GRID = 6;

export const hourKeys = Array.from({ length: 24 }, (_, hour) => `${String(hour).padStart(2, '0')}:00`);

export const weekdayNames = (time: Time) => weekdaysOf(time).map(({ day }) => day);

function daysInView(date: Wall, mode: CalendarMode) {
  if (mode === calendarMode.daily) return { first: date.startOf('month'), last: date.endOf('month') };
  if (mode === calendarMode.weekly) return { first: date.startOf('week'), last: date.endOf('week') };
  const first = date.startOf('month').startOf('week');
  return { first, last: first.add(WEEKS_IN_GRID * 7 - 1, 'day') };
}

/** The first and the last day that a view shows, in the service's format. */
export function generateStarAndEndDate(date: Wall, mode: CalendarMode) {
  const { first, last } = daysInView(date, mode);
  const { dateFormatWithDashes } = dateFormat;
  return { startDate: first.format(dateFormatWithDashes), endDate: last.format(dateFormatWithDashes) };
}

/** Six weeks of seven days. */
export function generateDateMatrix(time: Time, { date, today }: { date: Wall; today: Wall }): MonthDay[][] {
  const { first } = daysInView(date, calendarMode.monthly);
  const todayIndex = today.startOf('day').diff(first, 'day');

  const dayAt = (index: number): MonthDay => {
    const fullDate = first.add(index, 'day');
    return {
      fullDate,
      key: time.dayKey(fullDate),
      isCurrentDate: index === todayIndex,
      isPreviousDate: index < todayIndex,
      disabled: fullDate.month() !== date.month(),
    };
  };
  return Array.from({ length: WEEKS_IN_GRID }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => dayAt(week * 7 + day)),
  );
}

export function getDaysOfWeekFromDate(time: Time, date: Wall, holidays: readonly Holiday[] = []) {
  return weekdayNames(time).map((weekDay, index) => {
    const day = date.startOf('week').add(index, 'day');
    return { date: day, weekDay, holidays: getHolidaysForDate(holidays, day) };
  });
}

const getHolidaysForDate = (holidays: readonly Holiday[], date: Wall) =>
  holidays.filter(({ day, month }) => day === date.date() && month === date.month());

/** The English names of the months that the week of `date` touches, without those that are over. */
export function generateMonthsForCalendarHolidays(date: Wall, today: Wall): string[] {
  const { first, last } = daysInView(date, calendarMode.weekly);
  if (last.isBefore(today, 'day')) return [];
  const months = new Set([first, last].filter(day => !day.isBefore(today, 'month')).map(day => day.month()));
  return [...months].flatMap(month => monthNames('en').months[month] ?? []);
}

export const textFromHoliday = ({ hashtags }: Holiday) => (hashtags ?? []).map(hashtag => ` ${hashtag}`).join('');

/** Today is not yet past in the month view, nor is the current hour in the week view. */
export const startOfPresent = (now: Wall, mode: CalendarMode) =>
  now.startOf(mode === calendarMode.weekly ? 'hour' : 'day');

export const isPast = (fullDate: Wall, now: Wall, mode: CalendarMode) => fullDate.isBefore(startOfPresent(now, mode));

export function viewTitle(time: Time, { date, today }: { date: Wall; today: Wall }, mode: CalendarMode) {
  if (mode !== calendarMode.weekly) return time.localizeDate(date, 'MMMM YYYY');
  const { longDateWithoutYearFormat, longDateFormatWithShortYear } = dateFormat;
  const dayName = (day: Wall) =>
    time.localizeDate(day, day.year() === today.year() ? longDateWithoutYearFormat : longDateFormatWithShortYear);
  // On a small phone the title breaks between the two days, not within one.
  const name = (day: Wall) => dayName(day).replaceAll(' ', '\u00A0');
  const { first, last } = daysInView(date, mode);
  return `${name(first)} - ${name(last)}`;
}

/**
 * The instant `steps` months or weeks later: on the same day of the month if it has it, or on the week's first day. There
 * it is the day's end: once a traveller has changed the time zone to one further west, midnight would be the week before.
 */
export const turned = (time: Time, date: Wall, mode: CalendarMode, steps: number) =>
  time.instant(
    mode === calendarMode.weekly ? date.startOf('week').add(steps, 'week').endOf('day') : date.add(steps, 'month'),
  );
