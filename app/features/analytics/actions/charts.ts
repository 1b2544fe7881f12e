import {
  GET_ANALYTICS_CHARTS,
  GET_ANALYTICS_MEMBERS_DATA,
  GET_BEST_TIMES_DATA,
  GET_BEST_TIMES_DATA_FOR_COMPETITOR,
  GET_CHART_DATA,
  GET_HOME_CHART_DATA,
  GET_HOME_CHARTS,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request } from '@/core/request';
import type { AccountType, BestTimes, ChartData, ChartDefinition, Id, MemberFigures } from '@/foundation/records';
import { periodParams, type Question, questionParams } from './question';

/** The overview's chart data comes in several answers. Each names its load, and only those of the newest load count. */
interface OfLoad {
  load: string;
}

const charts = (accountType?: AccountType) =>
  ({
    url: pathOf(endpoints.analytics, endpoints.charts, accountType),
    method: httpMethods.get,
    answer: 'list',
    onlyNewest: true,
  }) as const;

export const getAnalyticsCharts = (accountType: AccountType | undefined, load: string) =>
  request<ChartDefinition[], OfLoad>(GET_ANALYTICS_CHARTS, charts(accountType), { load });

/** Read them from the result. */
export const getHomeCharts = () =>
  request<ChartDefinition[]>(GET_HOME_CHARTS, { ...charts(), params: { type: 'home' } });

const chartData = (question: Question, chartIds: readonly string[]) =>
  ({
    url: pathOf(endpoints.analytics, question.accountId, endpoints.chartData),
    method: httpMethods.get,
    params: { chart_ids: chartIds, ...questionParams(question) },
    answer: 'record',
  }) as const;

export const getChartData = (question: Question, chartIds: readonly string[], load: string) =>
  request<ChartData, OfLoad>(GET_CHART_DATA, chartData(question, chartIds), { load });

export const getHomeChartData = (question: Question, chartIds: readonly string[]) =>
  request<ChartData, { chartIds: readonly string[] }>(
    GET_HOME_CHART_DATA,
    { ...chartData({ memberId: '', ...question }, chartIds), onlyNewest: chartIds.join() },
    { chartIds },
  );

// The body goes unchecked: it is a record, or an empty list where there is no data.
const bestTimes = (question: Question, competitorId?: Id) => ({
  url: pathOf(endpoints.analytics, question.accountId, endpoints.bestTimes),
  method: httpMethods.get,
  params: {
    ...periodParams(question),
    ...(competitorId !== undefined && { competitors: true, competitor_id: competitorId }),
  },
  onlyNewest: true as const,
});

export const getBestTimesData = (question: Question) =>
  request<BestTimes | undefined>(GET_BEST_TIMES_DATA, bestTimes(question));

export const getBestTimesDataForCompetitor = (question: Question, competitorId: Id) =>
  request<BestTimes | undefined>(GET_BEST_TIMES_DATA_FOR_COMPETITOR, bestTimes(question, competitorId));

export const getAnalyticsMembersData = (question: Question) =>
  request<MemberFigures[]>(GET_ANALYTICS_MEMBERS_DATA, {
    url: pathOf(endpoints.analytics, 'members'),
    method: httpMethods.get,
    params: { account_id: question.accountId, ...questionParams(question) },
    answer: 'list',
    onlyNewest: true,
  });
