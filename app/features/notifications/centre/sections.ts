import dayjs from 'dayjs';
import type { NotificationRecord } from '@/foundation/records';
import { notificationHeaderTitles as titles } from '@/foundation/tables/notifications';

export interface ListedNotification extends NotificationRecord {
  /** It came over the channel, so it is the newest whatever the phone's clock says. */
  isLive?: boolean;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const AVERAGE_MONTH = 30.436875 * DAY;

function monthsBetween(earlier: number, later: number) {
  const whole = dayjs(later).diff(earlier, 'month');
  return whole + (later - dayjs(earlier).add(whole, 'month').valueOf()) / AVERAGE_MONTH;
}

/** The limits are those at which a row's own age turns from hours to "a day", to "a month" and to "a year". */
function placeOf({ created_at, isLive }: ListedNotification, now: number) {
  if (isLive) return 'live';
  const then = Date.parse(created_at);
  const age = Math.abs(now - then);
  if (Math.round(age / SECOND) < 45) return 'seconds';
  if (Math.round(age / MINUTE) < 45) return 'minutes';
  if (Math.round(age / HOUR) < 22) return 'hours';
  if (Math.round(age / DAY) < 26) return 'days';
  return Math.round(monthsBetween(Math.min(then, now), Math.max(then, now))) < 11 ? 'months' : 'years';
}

/** By age, not by the calendar: last night's notification is still one of today. */
export function sectionsOf(notifications: readonly ListedNotification[], now: number) {
  const places = notifications.map(notification => placeOf(notification, now));
  const at = (...wanted: typeof places) =>
    wanted.flatMap(place => notifications.filter((_notification, index) => places[index] === place));

  return [
    { title: titles.today, data: at('live', 'seconds', 'minutes', 'hours') },
    { title: titles.thisMonth, data: at('days') },
    { title: titles.thisYear, data: at('months') },
    { title: titles.older, data: at('years') },
  ];
}
