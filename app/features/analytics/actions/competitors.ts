import {
  ADD_COMPETITOR,
  DELETE_COMPETITOR,
  GET_COMPETITORS,
  GET_COMPETITORS_INSIGHTS,
  GET_HOME_COMPETITORS,
  SEARCH_COMPETITORS,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request, type Trace } from '@/core/request';
import type { CompetitorAccount, CompetitorsPage, FoundPage, Id } from '@/foundation/records';
import { listParams, type ListQuestion } from './question';

export const getCompetitors = (accountId?: Id) =>
  request<CompetitorAccount[]>(GET_COMPETITORS, {
    url: pathOf(endpoints.competitors, accountId),
    method: httpMethods.get,
    answer: 'list',
    sharesNewest: true,
  });

/** Of the whole workspace. */
export const getHomeCompetitors = () =>
  request<CompetitorAccount[]>(GET_HOME_COMPETITORS, {
    url: endpoints.competitors,
    method: httpMethods.get,
    answer: 'list',
    onlyNewest: true,
  });

export const getCompetitorsInsights = (question: ListQuestion) =>
  request<CompetitorsPage, { page: number }>(
    GET_COMPETITORS_INSIGHTS,
    {
      url: pathOf(endpoints.competitors, question.accountId, 'analytics'),
      method: httpMethods.get,
      params: listParams(question),
      answer: 'record',
      onlyNewest: true,
    },
    { page: question.page },
  );

/** Finds pages on the network of one of the user's accounts. The body may be empty. */
export const searchCompetitors = (text: string, accountId: Id) =>
  request<FoundPage[] | undefined>(SEARCH_COMPETITORS, {
    url: pathOf(endpoints.competitors, accountId, 'new'),
    method: httpMethods.get,
    params: { q: text },
    onlyNewest: true,
  });

export const addCompetitor = (accountId: Id, page: FoundPage) => {
  const trace: Trace<CompetitorAccount> = {
    list: getCompetitors(accountId).payload.request,
    find: competitors => (competitors as CompetitorAccount[]).filter(({ name }) => name === page.name),
    answer: () => ({}),
  };
  return request(ADD_COMPETITOR, {
    url: pathOf(endpoints.competitors, accountId),
    method: httpMethods.post,
    data: { account: { ...page, social_id: page.id } },
    trace,
  });
};

export const deleteCompetitor = (competitorId: Id, accountId?: Id) =>
  request(DELETE_COMPETITOR, {
    url: pathOf(endpoints.competitors, accountId, 'remove', competitorId),
    method: httpMethods.delete,
  });
