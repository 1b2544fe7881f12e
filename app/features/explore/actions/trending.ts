import { GET_TRENDING_POST_FILTERS, GET_TRENDING_POSTS } from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request, type QueryParams } from '@/core/request';
import type { Id, TrendingCategory, TrendingPost } from '@/foundation/records';
import { keyOfLocale } from '@/foundation/tables/interfaceLanguages';
import type { AskedPage } from './askedPage';

export type TrendingOrder = 'top' | 'latest';
export type TrendingPlatform = 'all' | 'twitter' | 'instagram';

export interface TrendingPage {
  posts: TrendingPost[];
  total: number;
}

const getPosts = (params: QueryParams, list: AskedPage['list']) =>
  request<TrendingPage, AskedPage>(
    GET_TRENDING_POSTS,
    {
      url: endpoints.trendingPosts,
      method: httpMethods.get,
      answer: 'record',
      params,
      plusForBlank: true,
      onlyNewest: list,
    },
    { list, isFirst: params.page === 0 },
  );

export const getTrendingPosts = (
  page: number,
  query: string,
  category: Id,
  subcategories: Id[],
  sort_by: TrendingOrder,
  provider: TrendingPlatform,
) => getPosts({ category, subcategories, sort_by, query, page, provider }, 'tab');

/** Read them through `getHomeTrendingPostsSelector`. */
export const getHomeTrendingPosts = () => getPosts({ page: 0 }, 'home');

export const getTrendingPostsFilters = (locale: string) =>
  request<TrendingCategory[]>(GET_TRENDING_POST_FILTERS, {
    url: pathOf(endpoints.trendingPosts, 'configurations'),
    method: httpMethods.get,
    answer: 'list',
    headers: { language: keyOfLocale(locale) },
    onlyNewest: true,
  });
