import {
  GET_HOME_COMPETITOR_POSTS,
  GET_POST_INSIGHTS_DATA,
  GET_POST_INSIGHTS_DATA_FOR_COMPETITORS,
  GET_POST_INSIGHTS_DATA_FOR_OVERVIEW,
  type RequestType,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { type QueryParams, request } from '@/core/request';
import type { Id, PostInsightsPage } from '@/foundation/records';
import { listParams, type ListQuestion, type Question } from './question';

const postInsights = (type: RequestType, question: ListQuestion, more?: QueryParams) =>
  request<PostInsightsPage, { page: number }>(
    type,
    {
      url: pathOf(endpoints.analytics, question.accountId, endpoints.postInsights),
      method: httpMethods.get,
      params: { ...listParams(question), ...more },
      answer: 'record',
      onlyNewest: true,
    },
    { page: question.page },
  );

export const getPostInsightsData = (question: ListQuestion) => postInsights(GET_POST_INSIGHTS_DATA, question);

export const getPostInsightsDataForOverview = (question: ListQuestion) =>
  postInsights(GET_POST_INSIGHTS_DATA_FOR_OVERVIEW, question);

/** Without a competitor, the posts of all. */
export const getPostInsightsDataForCompetitors = (question: Omit<ListQuestion, 'memberId'>, competitorId?: Id) =>
  postInsights(GET_POST_INSIGHTS_DATA_FOR_COMPETITORS, question, { competitors: true, competitor_id: competitorId });

export const getHomeCompetitorPosts = (period: Pick<Question, 'startDate' | 'endDate'>) =>
  postInsights(GET_HOME_COMPETITOR_POSTS, { page: 0, ...period }, { competitors: true });
