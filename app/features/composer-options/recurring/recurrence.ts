import type { IsoDateTime, Recurring } from '@/foundation/records';
import type { Time } from '@/foundation/time';

export const HIGHEST_RATE = 52;

/** The rate is the empty text while its field is empty. */
export type Recurrence = Omit<Recurring, 'repeat_rate'> & { repeat_rate: number | '' };

/** Whatever else a saved rule holds stays in it, and goes back as it came. */
export function firstRecurrence(saved: Partial<Recurring> | undefined, time: Time, now = Date.now()): Recurrence {
  return {
    ...saved,
    repeat: saved?.repeat ?? 'weekly',
    repeat_rate: saved?.repeat_rate ?? 1,
    start_date: saved?.start_date ?? new Date(now).toISOString(),
    end_date: saved?.end_date ?? new Date(time.instant(time.wall(now).add(30, 'day'))).toISOString(),
    days_of_week: saved?.days_of_week ?? [],
  };
}

/** After a change of the time zone: a date that was picked keeps its day and time of day, any other its instant. */
export function onOtherClock(rule: Recurrence, first: Recurrence, from: Time, to: Time): Recurrence {
  const moved = (date: 'start_date' | 'end_date') =>
    rule[date] === first[date] ? first[date] : new Date(to.instant(from.wall(rule[date]))).toISOString();
  return { ...rule, start_date: moved('start_date'), end_date: moved('end_date') };
}

export const isComplete = (rule: Recurrence): rule is Recurring =>
  Number.isInteger(rule.repeat_rate) && (rule.repeat !== 'weekly' || rule.days_of_week.length > 0);

/** For each step of the rate. A daily repeat reaches 30 days instead. */
const monthsAhead: Partial<Record<Recurring['repeat'], number>> = { weekly: 6, monthly: 12, yearly: 60 };

/** How far the pickers reach: to the end of a day, whatever the time of the runs. Chosen dates don't change with it. */
export function latestDate({ repeat, repeat_rate }: Recurrence, time: Time, now: number): number {
  const today = time.wall(now).endOf('day');
  const months = monthsAhead[repeat];
  return time.instant(months ? today.add(months * Number(repeat_rate), 'month') : today.add(30, 'day'));
}

/** The weekdays stay in the order in which they were picked. */
export const withDayToggled = ({ days_of_week: days, ...rule }: Recurrence, day: number): Recurrence => ({
  ...rule,
  days_of_week: days.includes(day) ? days.filter(other => other !== day) : [...days, day],
});

export const withStartDay = (rule: Recurrence, start_date: IsoDateTime, time: Time): Recurrence => ({
  ...rule,
  start_date,
  end_date: time.instant(start_date) > time.instant(rule.end_date) ? start_date : rule.end_date,
});
