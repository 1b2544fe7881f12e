import type { Language } from './languages';
import { plainText } from './texts';

const months = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

/**
 * The twelve names, January first. Pass the language that the interface speaks (`useTranslation`, `currentLanguage`):
 * the table of any other may not be loaded yet, and its names would be the English ones.
 */
export const monthNames = (language: Language) => ({
  months: months.map(month => plainText(language, `calendar.months.${month}`)),
  monthsShort: months.map(month => plainText(language, `calendar.months_short.${month}`)),
});
