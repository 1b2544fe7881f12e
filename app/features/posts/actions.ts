import { GET_HOLIDAYS, GET_TIMESLOTS } from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { request } from '@/core/request';
import type { Holiday, Id, IsoDate, Timeslot } from '@/foundation/records';

/** The answer is keyed by account. */
export const getTimeslots = (accountIds: readonly Id[], startDate: IsoDate, endDate: IsoDate) =>
  request<Record<Id, Timeslot[]>>(GET_TIMESLOTS, {
    url: endpoints.timeslots,
    method: httpMethods.get,
    answer: 'map',
    params: { account_ids: accountIds, start_date: startDate, end_date: endDate },
    onlyNewest: true,
  });

/** The service takes the months' English names, whatever the interface speaks. */
export const getHolidays = (months: readonly string[], year: number) =>
  request<Holiday[]>(GET_HOLIDAYS, {
    url: endpoints.holidays,
    method: httpMethods.get,
    answer: 'list',
    params: { months, year },
    onlyNewest: true,
  });
