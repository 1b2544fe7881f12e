import { timeFrames } from '../tables/analyticsFilters';
import { makeTime } from '../time';
import { calculateDate, humanizeTitle, prettifyNumber, replaceReachMetricTitle } from './analyticsValues';

const time = makeTime({ timeZone: 'Asia/Tokyo', language: 'en', weekStartsOnMonday: false });

afterEach(() => jest.useRealTimers());

test.each([
  // 31 March 2024 is a Sunday.
  ['2024-03-31', timeFrames.lastSevenDays, '2024-03-24', '2024-03-30'],
  ['2024-03-31', timeFrames.lastTwentyEightDays, '2024-03-03', '2024-03-30'],
  ['2024-03-31', timeFrames.lastNinetyDays, '2024-01-01', '2024-03-30'],
  ['2024-03-31', timeFrames.thisWeek, '2024-03-25', '2024-03-31'],
  ['2024-03-31', timeFrames.lastWeek, '2024-03-18', '2024-03-24'],
  ['2024-03-31', timeFrames.thisMonth, '2024-03-01', '2024-03-31'],
  ['2024-03-31', timeFrames.lastMonth, '2024-02-01', '2024-02-29'],
  ['2024-03-31', timeFrames.thisYear, '2024-01-01', '2024-03-31'],
  ['2024-03-31', undefined, '2024-03-25', '2024-03-31'],
  ['2024-01-01', timeFrames.thisWeek, '2024-01-01', '2024-01-01'],
  ['2024-01-01', timeFrames.lastMonth, '2023-12-01', '2023-12-31'],
])("early on %s in the user's zone, %s", (today, timeFrame, startDate, endDate) => {
  jest.useFakeTimers({ now: Date.parse(`${today}T00:30+09:00`) });
  expect(calculateDate(time, timeFrame)).toEqual({ startDate, endDate });
});

test('a custom range is taken as it is, and without one there are no dates', () => {
  const range = { startDate: '2020-02-02', endDate: '2021-01-01' };
  expect(calculateDate(time, timeFrames.customRange, range)).toEqual(range);
  expect(calculateDate(time, timeFrames.customRange)).toEqual({});
});

test.each([
  [0, '0'],
  [-12.5, '-12.5'],
  [999, '999'],
  [1000, '1K'],
  [1150, '1.2K'],
  [-2345, '-2.3K'],
  [999_950, '1000K'],
  [2_500_000, '2.5M'],
  [3e12, '3000B'],
  ['1250', '1.3K'],
  ['', '-'],
  ['many', '-'],
  [null, '-'],
  [NaN, '-'],
  [[], '-'],
])('the figure %p reads %s', (value, shown) => expect(prettifyNumber(value)).toBe(shown));

test("a metric's title", () => {
  expect(humanizeTitle('click_THROUGH_rate')).toBe('Click Through Rate ');
  expect(['reach', 'reach_rate', undefined].map(key => replaceReachMetricTitle('tiktok', key))).toEqual([
    'views',
    'view_rate',
    '',
  ]);
  expect(replaceReachMetricTitle('facebook', 'reach')).toBe('reach');
});
