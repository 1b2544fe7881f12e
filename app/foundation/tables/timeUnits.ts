import { AppStrings, type TextKey } from '@/i18n';

/** The delay between accounts, which stores `unit`. */
export const delayTimeUnits = {
  minute: { name: AppStrings.NEW_POST_MINUTE, unit: 'minute' },
  hour: { name: AppStrings.NEW_POST_HOUR, unit: 'hour' },
  day: { name: AppStrings.NEW_POST_DAY, unit: 'day' },
  week: { name: AppStrings.NEW_POST_WEEK, unit: 'week' },
} as const;

/** Follow-up comments, auto-delete and feed automation, which store `key`. The first is the default. */
export const timeUnits = [
  { key: 'Minute', name: AppStrings.NEW_POST_MINUTE },
  { key: 'Hour', name: AppStrings.NEW_POST_HOUR },
  { key: 'Day', name: AppStrings.NEW_POST_DAY },
  { key: 'Week', name: AppStrings.NEW_POST_WEEK },
] as const;

/** By the `repeat` of a recurring post. */
export const recurringTimeUnits = {
  daily: AppStrings.NEW_POST_DAY,
  weekly: AppStrings.NEW_POST_WEEK,
  monthly: AppStrings.NEW_POST_MONTH,
  yearly: AppStrings.NEW_POST_YEAR,
} as const;

/** `key` is the `gap_freq` of a recycling post. The first is the default. */
export const recyclingTimeUnits = [
  { key: 'Week', name: AppStrings.NEW_POST_WEEK },
  { key: 'Month', name: AppStrings.NEW_POST_MONTH },
  { key: 'Year', name: AppStrings.NEW_POST_YEAR },
] as const;

interface DayOfWeek {
  day: TextKey;
  /** Monday is 0, whichever day starts the week. */
  index: number;
}

const mondayToSaturday: readonly DayOfWeek[] = [
  { day: AppStrings.CALENDAR_WEEKDAYS_SHORT_MONDAY, index: 0 },
  { day: AppStrings.CALENDAR_WEEKDAYS_SHORT_TUESDAY, index: 1 },
  { day: AppStrings.CALENDAR_WEEKDAYS_SHORT_WEDNESDAY, index: 2 },
  { day: AppStrings.CALENDAR_WEEKDAYS_SHORT_THURSDAY, index: 3 },
  { day: AppStrings.CALENDAR_WEEKDAYS_SHORT_FRIDAY, index: 4 },
  { day: AppStrings.CALENDAR_WEEKDAYS_SHORT_SATURDAY, index: 5 },
];
const sunday: DayOfWeek = { day: AppStrings.CALENDAR_WEEKDAYS_SHORT_SUNDAY, index: 6 };

export const daysOfWeek: Record<'firstDayMonday' | 'firstDaySunday', readonly DayOfWeek[]> = {
  firstDayMonday: [...mondayToSaturday, sunday],
  firstDaySunday: [sunday, ...mondayToSaturday],
};

/** In the order of the user's week. */
export const weekdaysOf = ({ weekStartsOnMonday }: { weekStartsOnMonday: boolean }) =>
  weekStartsOnMonday ? daysOfWeek.firstDayMonday : daysOfWeek.firstDaySunday;
