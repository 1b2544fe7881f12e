import { makeTime } from '@/foundation/time';
import { firstRecurrence, isComplete, latestDate, withDayToggled, withStartDay, type Recurrence } from './recurrence';

const time = makeTime({ timeZone: 'Europe/Berlin', language: 'en' });
const now = Date.parse('2026-03-11T09:00:00Z');
const fresh = firstRecurrence(undefined, time, now);

test('a new rule ends at the same time of day after the clocks have changed, and needs a weekday', () => {
  expect(fresh).toMatchObject({ start_date: '2026-03-11T09:00:00.000Z', end_date: '2026-04-10T08:00:00.000Z' });
  expect(isComplete(fresh)).toBe(false);
  expect(isComplete({ ...fresh, repeat: 'daily', repeat_rate: 0 })).toBe(true);
  expect(isComplete({ ...fresh, repeat: 'daily', repeat_rate: '' })).toBe(false);
  expect([0, 4, 0, 2].reduce(withDayToggled, fresh).days_of_week).toEqual([4, 2]);
});

test('a saved rule keeps its dates as they are written, and what else it holds', () => {
  const saved = { start_date: '2026-04-01T10:00:00+02:00', end_date: '2026-05-01T10:00:00+02:00', own: 'field' };
  const rule = firstRecurrence(saved, time, now);
  expect(rule).toMatchObject({ ...saved, days_of_week: [] });
  expect(withStartDay(rule, '2026-05-01T07:00:00.000Z', time).end_date).toBe(saved.end_date);
  expect(withStartDay(rule, '2026-05-01T09:00:00.000Z', time).end_date).toBe('2026-05-01T09:00:00.000Z');
});

test.each<[Recurrence['repeat'], Recurrence['repeat_rate'], string]>([
  ['daily', 9, '2026-04-10'],
  ['weekly', 2, '2027-03-11'],
  ['monthly', 3, '2029-03-11'],
  ['yearly', 2, '2036-03-11'],
  ['weekly', '', '2026-03-11'],
])('%s at the rate %j reaches until the end of %s', (repeat, repeat_rate, day) => {
  const latest = latestDate({ ...fresh, repeat, repeat_rate }, time, now);
  expect(time.localizeDate(latest, 'YYYY-MM-DD HH:mm')).toBe(`${day} 23:59`);
});
