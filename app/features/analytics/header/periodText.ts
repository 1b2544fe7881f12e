import { dateFormat, type Time } from '@/foundation/time';
import type { Period } from '../routes';

export const periodText = (time: Time, { startDate, endDate }: Period) =>
  [startDate, endDate].map(day => time.localizeDate(day, dateFormat.longDateFormat)).join(' - ');
