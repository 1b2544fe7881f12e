import type { Holiday, Timeslot } from '@/foundation/records';

import { is } from '../http/is';
import { find } from '../http/reply';
import { route } from '../http/route';
import { holidays } from '../seed/holidays';
import { rangeOf } from '../state/postFilter';
import { scheduleOf, slotsBetween } from '../state/postingSchedule';
import { accountsOf } from '../state/rights';
import { iso } from '../state/time';

const monthNames = Array.from({ length: 12 }, (_, month) =>
  new Date(2000, month).toLocaleString('en', { month: 'long' }),
);

export const calendarRoutes = [
  route.workspace(
    'GET /api/v1/timeslots',
    { query: { account_ids: is.list(is.id), start_date: is.day, end_date: is.day } },
    ({ workspace, member, user, query }): Record<number, Timeslot[]> => {
      const range = rangeOf(query.start_date, query.end_date, member);
      const timeslotsOf = (id: number) => {
        const schedule = scheduleOf(workspace, find(accountsOf(workspace, member), id, 'Account'));
        return slotsBetween(schedule, user.settings.timezone, range).map(({ instant, type, best_time, label }) => ({
          time: iso(instant),
          type,
          best_time,
          label: label?.name,
          color: label?.color,
        }));
      };
      return Object.fromEntries(query.account_ids.map(id => [id, timeslotsOf(id)]));
    },
  ),

  route.workspace(
    'GET /api/v1/holidays',
    { query: { months: is.list(is.oneOf(monthNames)), year: is.count } },
    ({ query }): Holiday[] => holidays.filter(({ month }) => query.months.includes(monthNames[month] ?? '')),
  ),
];
