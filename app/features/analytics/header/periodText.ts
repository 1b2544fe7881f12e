import { dateFormat, type Time } from '@/foundation/time';
import type { Period } from '../routes';

/** Where it takes two lines, each holds a whole date. */
export const periodText = (time: Time, { startDate, endDate }: Period) =>
  [startDate, endDate]
    .map(day => time.localizeDate(day, dateFormat.longDateFormat).replaceAll(' ', '\u00A0'))
    .join(' - ');
