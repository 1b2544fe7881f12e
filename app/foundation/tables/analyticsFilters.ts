import { AppStrings, type TextKey } from '@/i18n';
import type { Id } from '../records';
import { postTypeList, type TypeFilter } from './postFilters';

/** The text key is also the time frame's identity: saved filters hold it. */
export const timeFrames = {
  lastSevenDays: AppStrings.ANALYTICS_LAST_7_DAYS,
  lastTwentyEightDays: AppStrings.ANALYTICS_LAST_28_DAYS,
  lastNinetyDays: AppStrings.ANALYTICS_LAST_90_DAYS,
  thisWeek: AppStrings.ANALYTICS_THIS_WEEK,
  thisMonth: AppStrings.ANALYTICS_THIS_MONTH,
  thisYear: AppStrings.ANALYTICS_THIS_YEAR,
  lastWeek: AppStrings.ANALYTICS_LAST_WEEK,
  lastMonth: AppStrings.ANALYTICS_LAST_MONTH,
  customRange: AppStrings.ANALYTICS_CUSTOM_RANGE,
} as const;

export type TimeFrame = (typeof timeFrames)[keyof typeof timeFrames];

interface AnalyticsFilter<Name, State> {
  name: Name;
  state: State;
  selected?: boolean;
}

export interface AnalyticsFilters {
  timeRange: readonly AnalyticsFilter<TimeFrame, string>[];
  postType: readonly AnalyticsFilter<TextKey, TypeFilter['key']>[];
  /** The first entry, all members, is named by a text key; the others by a person's name. */
  members: readonly AnalyticsFilter<string, Id>[];
}

/** The template, with nothing selected: `analyticsInitialFilters` fills it in. */
export const analyticsFilters: AnalyticsFilters = {
  timeRange: Object.values(timeFrames).map(name => ({ name, state: '' })),
  postType: postTypeList.map(({ text, key }) => ({ name: text, state: key })),
  members: [{ name: AppStrings.CALENDAR_ALL_MEMBERS, state: '' }],
};

/** The menu shows the value; the request carries the property. */
export const analyticsExportTypes = { pdf: 'PDF', csv: 'CSV' } as const;
