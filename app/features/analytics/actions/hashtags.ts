import { GET_ANALYTICS_HASHTAG_DATA, GET_HASHTAG_INSIGHTS, GET_HASHTAG_PERFORMING_POSTS } from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { type QueryParams, request } from '@/core/request';
import type { HashtagPage, PostInsight } from '@/foundation/records';
import { listParams, type ListQuestion, type Question, questionParams } from './question';

const hashtagInsights = (question: ListQuestion, more?: QueryParams) =>
  ({
    url: pathOf(endpoints.analytics, question.accountId, endpoints.hashtagInsights),
    method: httpMethods.get,
    params: { ...listParams(question), ...more },
    answer: 'record',
    onlyNewest: true,
  }) as const;

/** The best hashtags, for the overview's card. */
export const getHashtagData = (question: ListQuestion) =>
  request<HashtagPage>(
    GET_ANALYTICS_HASHTAG_DATA,
    hashtagInsights({ ...question, sortBy: 'hashtag', sortType: 'DESC' }, { for_overview: true }),
  );

export const getHashtagInsightsData = (question: ListQuestion) =>
  request<HashtagPage>(GET_HASHTAG_INSIGHTS, hashtagInsights(question));

export const getHashtagPerformingPosts = (question: Question, hashtag: string) =>
  request<PostInsight[]>(GET_HASHTAG_PERFORMING_POSTS, {
    url: pathOf(endpoints.analytics, question.accountId, endpoints.hashtagPerformingPosts),
    method: httpMethods.get,
    params: { ...questionParams(question), hashtag, sort_by: 'reach', sort_type: 'ASC' },
    answer: 'list',
    onlyNewest: true,
  });
