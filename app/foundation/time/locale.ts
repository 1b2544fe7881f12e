import dayjs from 'dayjs';
import de from 'dayjs/locale/de';
import en from 'dayjs/locale/en';
import es from 'dayjs/locale/es';
import fr from 'dayjs/locale/fr';
import it from 'dayjs/locale/it';
import isoWeek from 'dayjs/plugin/isoWeek';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

import { type Language, monthNames } from '@/i18n';

export interface Locale {
  /** What dayjs knows it by. */
  name: string;
  months: string[];
  monthsShort: string[];
  /** Sunday first. */
  weekdays: string[];
}

/** Registers a dayjs locale with the app's month names and the user's week. The library's default stays untouched. */
export function makeLocale(language: Language, weekStartsOnMonday: boolean): Locale {
  for (const plugin of [utc, isoWeek, relativeTime]) dayjs.extend(plugin);
  const base = { de, en, es, fr, it }[language];
  const weekStart = weekStartsOnMonday ? 1 : 0;
  const locale = {
    ...base,
    ...monthNames(language),
    name: `${language}-${weekStart}`,
    weekdays: base.weekdays ?? [],
    weekStart,
    yearStart: 1,
  };
  dayjs.locale(locale, undefined, true);
  return locale;
}
