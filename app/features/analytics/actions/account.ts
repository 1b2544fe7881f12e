import { ANALYTICS_SELECT_ACCOUNT, DOWNLOAD_ANALYTICS_PDF, SYNC_ANALYTICS } from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { Account, AccountType, Id, IsoDateTime } from '@/foundation/records';
import type { analyticsExportTypes } from '@/foundation/tables/analyticsFilters';
import { type ListQuestion, periodParams } from './question';

/** A toggle: selecting the analysed account again goes back to the whole workspace. */
export const analyticsSelectAccount = (account: Account) => localAction(ANALYTICS_SELECT_ACCOUNT, { account });

/** Makes the service gather the post insights again, from `date` on. A notification tells when it has finished. */
export const syncAnalytics = (date: IsoDateTime, accountId?: Id) =>
  request(SYNC_ANALYTICS, {
    url: pathOf(endpoints.analytics, endpoints.sync),
    method: httpMethods.put,
    data: { account_id: accountId, date },
  });

export interface Report extends Pick<ListQuestion, 'accountId' | 'startDate' | 'endDate' | 'sortBy' | 'sortType'> {
  accountType?: AccountType;
  tab: 'overview' | 'post-insights' | 'hashtag-analysis' | 'competitor-analysis';
  format: keyof typeof analyticsExportTypes;
}

/** Orders a report of either format. It arrives by a notification. */
export const downloadAnalyticsPDF = (report: Report) =>
  request(DOWNLOAD_ANALYTICS_PDF, {
    url: pathOf(endpoints.analytics, endpoints.export),
    method: httpMethods.put,
    data: {
      account_id: report.accountId,
      type: report.accountType,
      ...periodParams(report),
      tab: report.tab,
      format: report.format,
      sort_by: report.sortBy,
      sort_type: report.sortType,
    },
  });
