import { makeTime } from '@/foundation/time';
import type { Translate } from '@/i18n';
import { heatColor, hoursFrom, nextSlot, weekdaysOf } from './week';

const time = makeTime({ timeZone: 'Europe/Berlin', language: 'en' });

test.each([
  ['2026-03-11T09:00:00Z', 5, '2026-03-13T18:00:00+01:00'],
  ['2026-03-11T09:00:00Z', 1, '2026-03-16T18:00:00+01:00'],
  ['2026-03-11T09:00:00Z', 3, '2026-03-18T18:00:00+01:00'],
  // It is Sunday in Berlin already.
  ['2026-03-14T23:30:00Z', 7, '2026-03-22T18:00:00+01:00'],
  // The clocks go forward in between.
  ['2026-03-27T09:00:00Z', 7, '2026-03-29T18:00:00+02:00'],
])('at %s, weekday %d at 18:00 is next on %s', (now, weekday, slot) => {
  expect(time.isoWithOffset(nextSlot(time.wall(now), weekday, 18))).toBe(slot);
});

test.each([
  ['07:30', 17],
  ['2000-01-01T12:00:00.000Z', 12],
  ['soon', 24],
  [undefined, 24],
])('a day that starts at %j has %d hours', (start, count) => expect(hoursFrom(start)).toHaveLength(count));

test('a weekday is found under its translated name, then under the English one', () => {
  const translate = (key => (key === 'analytics.monday' ? 'Montag' : key)) as Translate;
  const days = weekdaysOf({ Montag: [1], Monday: [2], Sunday: [3] }, false, translate);
  expect(days.slice(0, 3).map(({ number, scores }) => [number, scores])).toEqual([
    [7, [3]],
    [1, [1]],
    [2, undefined],
  ]);
});

test('a weak hour can still be told from one without a score', () => {
  expect([0, 1 / 40, 0.5].map(heatColor)).toEqual([
    'rgba(235,237,240,0.2)',
    'rgba(0, 195, 255,0.05)',
    'rgba(0, 195, 255,0.5)',
  ]);
});
