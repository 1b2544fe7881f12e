import { dateFormatterOptions, type Time, type Wall } from '@/foundation/time';
import { AppStrings, type Language, type Translate } from '@/i18n';
import { calendarMode, type CalendarMode } from './dates';

const dayFormats: Partial<Record<Language, string>> = { de: 'dddd, D. MMMM YYYY', es: 'dddd, D de MMMM de YYYY' };

export const dayName = (time: Time, day: Wall) =>
  time.localizeDate(day, dayFormats[time.language] ?? 'dddd, D MMMM YYYY');

/** The day, and in the week its hour too. */
export const cellName = (time: Time, fullDate: Wall, mode: CalendarMode) =>
  mode === calendarMode.weekly
    ? `${dayName(time, fullDate)}, ${time.format(fullDate, dateFormatterOptions.timeFormat)}`
    : dayName(time, fullDate);

/** The number and the word, which a cell shows on two lines. */
export const postCount = (translate: Translate, count: number) =>
  translate(AppStrings.CALENDAR_POST, { posts: count, count }).split('\n');
