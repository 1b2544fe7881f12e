import type { Network } from '../records';
import { timeFrames } from '../tables/analyticsFilters';
import { providersWith } from '../tables/networks';
import { analyticsTraits } from '../tables/networkTraits';
import { dateFormat, type Time, type Wall } from '../time';

/** Its first and its last day, as "YYYY-MM-DD". */
interface DayRange {
  startDate: string;
  endDate: string;
}

function periodOf(timeFrame: string | null | undefined, today: Wall): [first: Wall, last: Wall] {
  const daysAgo = (days: number) => today.subtract(days, 'day');
  const wholeOf = (unit: 'isoWeek' | 'month', day: Wall): [Wall, Wall] => [day.startOf(unit), day.endOf(unit)];

  switch (timeFrame) {
    case timeFrames.lastSevenDays:
      return [daysAgo(7), daysAgo(1)];
    case timeFrames.lastTwentyEightDays:
      return [daysAgo(28), daysAgo(1)];
    case timeFrames.lastNinetyDays:
      return [daysAgo(90), daysAgo(1)];
    case timeFrames.thisWeek:
      return [today.startOf('isoWeek'), today];
    case timeFrames.thisMonth:
      return [today.startOf('month'), today];
    case timeFrames.thisYear:
      return [today.startOf('year'), today];
    case timeFrames.lastWeek:
      return wholeOf('isoWeek', daysAgo(7));
    case timeFrames.lastMonth:
      return wholeOf('month', today.subtract(1, 'month'));
    default:
      return [daysAgo(6), today];
  }
}

/** The days of a time frame, in the user's zone. Weeks start on Monday here, whatever the profile says. */
export function calculateDate(
  time: Time,
  timeFrame: string | null | undefined,
  custom?: Partial<DayRange> | null,
): Partial<DayRange> {
  if (timeFrame === timeFrames.customRange) return { startDate: custom?.startDate, endDate: custom?.endDate };
  const [startDate, endDate] = periodOf(timeFrame, time.wall()).map(day =>
    time.localizeDate(day, dateFormat.dateFormatWithDashes),
  );
  return { startDate, endDate };
}

const suffixes = ['K', 'M', 'B'];

/** 1250 gives "1.3K". A numeric text counts as its number, and anything else gives "-". */
export function prettifyNumber(value: unknown): string {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  if (typeof number !== 'number' || !Number.isFinite(number)) return '-';
  const size = Math.abs(number);
  if (size < 1000) return String(number);

  const power = size < 1e6 ? 1 : size < 1e9 ? 2 : 3;
  // Rounded in tenths, where a half is exact: 1.15 is stored as slightly less, and would be rounded down.
  const tenths = Math.round(size / (1000 ** power / 10));
  return `${number < 0 ? '-' : ''}${tenths / 10}${suffixes[power - 1]}`;
}

/** "click_through_rate" gives "Click Through Rate ": a blank follows each word, the last one too. */
export const humanizeTitle = (key: string) =>
  key
    .split('_')
    .map(word => `${word.charAt(0).toUpperCase()}${word.slice(1).toLowerCase()} `)
    .join('');

const countingViews: readonly unknown[] = providersWith(analyticsTraits, ({ audience }) => audience === 'views');

/** Some networks count views where the others count reach. */
export function replaceReachMetricTitle(network: string | null | undefined, metric: string | null | undefined) {
  const text = metric ?? '';
  return countingViews.includes(network) ? text.replace('reach_rate', 'view_rate').replace('reach', 'views') : text;
}

type Pair = [low: number, average: number];
type Benchmarks = Partial<Record<string, { low: number; average: number }>>;

function benchmarks(clicks: Pair, reach: Pair, engagement: Pair): Benchmarks {
  const named = ([low, average]: Pair) => ({ low, average });
  return {
    click_through_rate: named(clicks),
    reach_rate: named(reach),
    view_rate: named(reach),
    engagement_rate: named(engagement),
  };
}

const instagram = benchmarks([0.009, 0.02], [0.02, 0.076], [0.0122, 0.0459]);

/** By network and metric; null where no average is known. As fractions, while the service sends rates in per cent. */
export const rateRules: Partial<Record<string, Benchmarks | null>> = {
  facebook: benchmarks([0.009, 0.0191], [0.0152, 0.0258], [0.005, 0.01]),
  twitter: benchmarks([0.0086, 0.0164], [0.0009, 0.0033], [0.0037, 0.0098]),
  linkedin: benchmarks([0.0044, 0.0065], [0.015, 0.03], [0.01, 0.02]),
  pinterest: benchmarks([0.0028, 0.005], [0.015, 0.03], [0.005, 0.009]),
  google: null,
  instagram,
  youtube: benchmarks([0.02, 0.04], [0.03, 0.04], [0.02, 0.03]),
  wordpress_basic: null,
  wordpress_oauth: null,
  tiktok: benchmarks([0.01, 0.0191], [0.02, 0.04], [0.02, 0.057]),
  telegram: null,
  mastodon: null,
  threads: instagram,
  bluesky: null,
} satisfies Record<Network, Benchmarks | null>;
