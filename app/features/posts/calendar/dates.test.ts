import { makeTime } from '@/foundation/time';
import {
  calendarMode,
  generateDateMatrix,
  generateMonthsForCalendarHolidays,
  generateStarAndEndDate,
  getDaysOfWeekFromDate,
  isPast,
  turned,
  viewTitle,
} from './dates';

const { monthly, weekly, daily } = calendarMode;
const timeOf = (weekStartsOnMonday: boolean) =>
  makeTime({ timeZone: 'Europe/Berlin', language: 'en', weekStartsOnMonday });
const time = timeOf(true);
const at = time.wall;

test.each([
  ['2026-06-15', monthly, true, '2026-06-01', '2026-07-12'],
  ['2026-06-15', monthly, false, '2026-05-31', '2026-07-11'],
  ['2026-01-01', weekly, true, '2025-12-29', '2026-01-04'],
  ['2026-03-29', weekly, false, '2026-03-29', '2026-04-04'],
  // It is April already in the user's zone.
  ['2026-03-31T22:30:00Z', daily, true, '2026-04-01', '2026-04-30'],
])('%s in view %d (Monday first: %s) loads %s to %s', (date, mode, isMonday, startDate, endDate) => {
  expect(generateStarAndEndDate(timeOf(isMonday).wall(date), mode)).toEqual({ startDate, endDate });
});

test('the month is 42 days, of which its neighbours have their entries too', () => {
  const timeslots = time.groupByDay([{ time: '2024-02-28T23:30:00Z', type: 'any' as const }], slot => slot.time);
  const days = generateDateMatrix(time, { date: at('2024-03-10'), today: at('2024-03-02T15:00') }).flat();
  const numbers = (holds: (day: (typeof days)[number]) => unknown) =>
    days.filter(holds).map(day => day.fullDate.date());

  expect(days).toHaveLength(42);
  expect(numbers(day => day.disabled)).toEqual([26, 27, 28, 29, 1, 2, 3, 4, 5, 6, 7]);
  expect(numbers(day => timeslots[day.key])).toEqual([29]);
  expect(numbers(day => day.isPreviousDate)).toEqual([26, 27, 28, 29, 1]);
  expect(numbers(day => day.isCurrentDate)).toEqual([2]);
});

test.each([
  ['2025-12-10', ['December', 'January']],
  ['2026-01-04T23:00', ['January']],
  ['2026-01-05', []],
])('seen on %s, the week around New Year asks for the holidays of %j', (today, months) => {
  expect(generateMonthsForCalendarHolidays(at('2025-12-30'), at(today))).toEqual(months);
});

test('a holiday falls on its day of its month', () => {
  const holidays = [2, 3].map(month => ({ name: `Of month ${month}`, day: 31, month }));
  const days = getDaysOfWeekFromDate(time, at('2026-04-02'), holidays);
  expect(days.map(day => day.holidays.map(({ name }) => name).join())).toEqual(['', 'Of month 2', '', '', '', '', '']);
});

test('the running hour and the running day are not past', () => {
  const now = at('2026-03-11T14:35');
  expect(['13:00', '14:00'].map(hour => isPast(at(`2026-03-11T${hour}`), now, weekly))).toEqual([true, false]);
  expect(['10', '11'].map(day => isPast(at(`2026-03-${day}`), now, monthly))).toEqual([true, false]);
});

test('turning from the 31st skips no month, and a week names a year that is not this one', () => {
  const titleAfter = (date: string, mode: typeof monthly | typeof weekly) =>
    viewTitle(time, { date: at(turned(time, at(date), mode, 1)), today: at(date) }, mode);
  expect(titleAfter('2026-01-31', monthly)).toBe('February 2026');
  expect(titleAfter('2025-12-24', weekly)).toBe('Dec\u00A029 - Jan\u00A004,\u00A026');
});

test.each([
  ['Asia/Tokyo', 'America/Los_Angeles'],
  ['America/Los_Angeles', 'Asia/Tokyo'],
])('the shown week stays on a journey from %s to %s', (...zones) => {
  const [here, there] = zones.map(timeZone => makeTime({ timeZone, language: 'en', weekStartsOnMonday: true }));
  const shown = there!.wall(turned(here!, here!.wall('2026-11-03'), weekly, 1));
  expect(generateStarAndEndDate(shown, weekly).startDate).toBe('2026-11-09');
});
