import moment from 'moment-timezone';

import { changeLanguage } from '@/i18n';

import { countryOfZone, dateFormat, dateFormatterOptions, getTimeOnly, HOUR, makeTime, timeZoneNames } from '.';

const timeIn = (timeZone: string, more = {}) => makeTime({ timeZone, language: 'en', ...more });
const iso = (instant: number) => new Date(instant).toISOString();

describe('showing a date', () => {
  const date = '2024-03-05T20:07:00Z';

  test.each([
    ['dateFormat', '05/03/2024', '03/05/2024'],
    ['dateFormatWithDashes', '2024-03-05', '2024-03-05'],
    ['longDateFormat', 'Mar 05, 2024', 'Mar 05, 2024'],
    ['longDateFormatWithShortYear', 'Mar 05, 24', 'Mar 05, 24'],
    ['dateTimeFormat', 'Mar 05 2024 21:07', 'Mar 05 2024 09:07 PM'],
    ['timeFormat', '21:07', '09:07 PM'],
    ['onlyHourFormat', '21', '09 PM'],
  ] as const)('%s follows the clock setting', (name, military, nonMilitary) => {
    expect(timeIn('Europe/Rome', { isMilitary: true }).format(date, dateFormatterOptions[name])).toBe(military);
    expect(timeIn('Europe/Rome').format(date, dateFormatterOptions[name])).toBe(nonMilitary);
  });

  test.each([
    ['2024-03-05T05:00:00.000Z', 'Mar 05 2024 12:00 AM'],
    ['2024-03-05T18:00:00+01:00', 'Mar 05 2024 12:00 PM'],
    ['2024-03-05', 'Mar 05 2024 12:00 AM'],
    ['2024-03-05 13:30', 'Mar 05 2024 01:30 PM'],
    ['nonsense', ''],
    [null, ''],
  ])('%s in New York', (text, shown) => {
    expect(timeIn('America/New_York').localizeDate(text, dateFormat.nonMilitaryDateTimeFormat)).toBe(shown);
  });

  test("another zone counts only if it is known, and an unknown profile zone is the device's", () => {
    expect(timeIn('Europe/Rome').localizeDate(date, 'HH:mm', 'Asia/Tokyo')).toBe('05:07');
    expect(timeIn('Europe/Rome').localizeDate(date, 'HH:mm', 'Rome')).toBe('21:07');
    expect(timeIn('Mars/Olympus').localizeDate(date, 'HH:mm')).toBe(moment(date).format('HH:mm'));
  });

  test('names and relative times are in the language', async () => {
    await changeLanguage('de');
    const time = timeIn('Europe/Berlin', { language: 'de' });
    expect(time.localizeDate(date, 'dddd D MMMM')).toBe('Dienstag 5 März');
    expect(time.ago(date, Date.parse(date) + 48 * HOUR)).toBe('vor 2 Tagen');
    expect(timeIn('UTC').ago(date, Date.parse(date) - 5000)).toBe('a few seconds ago');
  });
});

describe('zones', () => {
  test('every zone on offer agrees with the database on both sides of each clock change', () => {
    const wrong = timeZoneNames().filter(name => {
      const time = timeIn(name);
      const changes = moment.tz.zone(name)!.untils.filter(at => at > Date.UTC(2020, 0) && at < Date.UTC(2030, 0));
      return [Date.UTC(2025, 5), ...changes.flatMap(at => [at - 1, at])].some(
        at => time.localizeDate(at, 'YYYY-MM-DD HH:mm') !== moment.tz(at, name).format('YYYY-MM-DD HH:mm'),
      );
    });
    expect(wrong).toEqual([]);
    expect(timeZoneNames()).toEqual(expect.arrayContaining(['Europe/Rome', 'America/Argentina/Buenos_Aires']));
    expect(timeZoneNames()).not.toContain('UTC');
  });

  test.each([
    ['a skipped time moves on', '2025-03-30 02:30', '2025-03-30T01:30:00.000Z'],
    ['a doubled time is the first', '2025-10-26 02:30', '2025-10-26T00:30:00.000Z'],
    ['just after the change', '2025-10-26 03:00', '2025-10-26T02:00:00.000Z'],
  ])('%s', (_, wall, instant) => {
    expect(iso(timeIn('Europe/Rome').instant(wall))).toBe(instant);
  });

  test('of a doubled time, the second counts once the first has passed', () => {
    const time = timeIn('America/Santiago');
    const evening = time.wall('2026-04-05T02:40:00Z');
    const instants = ['02:41', '03:06'].map(now => time.instant(evening, Date.parse(`2026-04-05T${now}:00Z`)));
    expect(instants.map(iso)).toEqual(['2026-04-05T03:40:00.000Z', '2026-04-05T03:40:00.000Z']);
    expect(iso(time.instant(evening))).toBe('2026-04-05T02:40:00.000Z');
  });

  test('a day later is the same time of day, across a clock change', () => {
    const time = timeIn('Europe/Rome');
    expect(iso(time.instant(time.wall('2025-03-29T08:00:00Z').add(1, 'day')))).toBe('2025-03-30T07:00:00.000Z');
  });

  test.each([
    ['Europe/Rome', 'IT'],
    ['Europe/Oslo', 'NO'],
    ['Asia/Calcutta', 'IN'],
    ['Canada/Eastern', 'CA'],
    ['Singapore', 'SG'],
    ['CET', undefined],
    ['UTC', undefined],
  ])('%s lies in %s', (zone, country) => expect(countryOfZone(zone)).toBe(country));
});

test.each([
  ['Europe/Rome', '2025-03-05T13:30:00.900Z', '2025-03-05T14:30:00+01:00'],
  ['Europe/Rome', '2025-10-26T00:30:00Z', '2025-10-26T02:30:00+02:00'],
  ['Europe/Rome', '2025-10-26T01:30:00Z', '2025-10-26T02:30:00+01:00'],
  ['America/St_Johns', '2025-01-01T02:00:00Z', '2024-12-31T22:30:00-03:30'],
  ['Europe/London', '2025-03-05 09:30', '2025-03-05T09:30:00Z'],
  ['Europe/London', 'nonsense', ''],
])('in %s, %s goes to the service as %p', (zone, date, text) => expect(timeIn(zone).isoWithOffset(date)).toBe(text));

test('the time of day in a text is taken as written', () => {
  expect(['2000-01-01T08:00:30+01:00', '8:00', undefined].map(getTimeOnly)).toEqual(['08:00', null, null]);
});

test('weeks start on the chosen day, ISO weeks always on Monday', () => {
  const sunday = '2025-03-09';
  const start = (weekStartsOnMonday: boolean, unit: 'week' | 'isoWeek') =>
    timeIn('Asia/Tokyo', { language: 'it', weekStartsOnMonday }).wall(sunday).startOf(unit).date();
  expect([start(true, 'week'), start(false, 'week'), start(false, 'isoWeek')]).toEqual([3, 9, 3]);
});

test("records are sorted into the days and hours of the user's zone, in their order", () => {
  const dates = [
    '2025-03-05T18:29:00Z',
    '2025-03-04T18:30:00Z',
    undefined,
    '2025-03-05T18:30:00Z',
    '2025-03-05T17:30:00Z',
  ];
  const time = timeIn('Asia/Kolkata', { isMilitary: true });
  expect(Object.entries(time.groupByDay([0, 1, 2, 3, 4], i => dates[i]))).toEqual([
    ['03/05/2025', [0, 1, 4]],
    ['03/06/2025', [3]],
  ]);
  expect(time.groupByDayAndHour([0, 1, 2, 3, 4], i => dates[i])).toEqual({
    '03/05/2025': { '23:00': [0, 4], '00:00': [1] },
    '03/06/2025': { '00:00': [3] },
  });
});
