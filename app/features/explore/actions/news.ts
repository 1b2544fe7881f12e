import {
  CREATE_QUERY,
  DELETE_QUERY,
  EDIT_QUERY,
  GET_NEWS_CONTENT,
  GET_QUERIES,
  SELECT_QUERY,
  SET_LATEST_NEWS_FILTERS,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request, type QueryParams, type Trace } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { Article, Id, NewsQuery } from '@/foundation/records';
import { sameText } from '@/foundation/text';
import { latestNewsDefaultFilters } from '../news/newsFilters';
import type { LatestNewsFilters } from '../news/newsOptions';
import type { AskedPage } from './askedPage';

export const FIRST_NEWS_PAGE = 1;

export interface NewsPage {
  items: Article[];
  total_count: number;
}

/** A saved query, or what the form held when Search was pressed. */
export type NewsSearch = Partial<NewsQuery> & { isSaved?: false };

export interface QueryValues extends Partial<Pick<NewsQuery, 'name' | 'keywords' | 'language' | 'sort'>> {
  startDate?: string;
  endDate?: string;
  includeDomains: string[];
  excludeDomains: string[];
}

const searchNews = (params: QueryParams, page: number, list: AskedPage['list']) =>
  request<NewsPage, AskedPage>(
    GET_NEWS_CONTENT,
    { url: endpoints.news, method: httpMethods.get, answer: 'record', params: { ...params, page }, onlyNewest: list },
    { list, isFirst: page === FIRST_NEWS_PAGE },
  );

export const selectedIds = ({ country, category }: LatestNewsFilters) => ({
  country: country.selected.id,
  category: category.selected.id,
});

export const getNewsContent = (filters: ReturnType<typeof selectedIds>, page: number) =>
  searchNews(filters, page, 'tab');

export const searchWithQuery = (query: NewsSearch, page: number) => searchNews(query, page, 'tab');

/** The latest news of the zone's country. It isn't stored: read it from the result. */
export const getHomeNews = (timeZone: string | undefined) =>
  searchNews(selectedIds(latestNewsDefaultFilters(timeZone)), FIRST_NEWS_PAGE, 'home');

/** Not stored either. */
export const getHomeQueryNews = (query: NewsSearch) => searchNews(query, FIRST_NEWS_PAGE, 'home');

export const getQueries = () =>
  request<NewsQuery[]>(GET_QUERIES, {
    url: endpoints.queries,
    method: httpMethods.get,
    outdatedBy: [endpoints.queries],
    answer: 'list',
    sharesNewest: true,
  });

/** The form's values under the service's names. */
export const queryFields = (values: QueryValues) => ({
  name: values.name,
  keywords: values.keywords,
  date_from: values.startDate,
  date_to: values.endDate,
  domains: values.includeDomains,
  exclude_domains: values.excludeDomains,
  language: values.language,
  sort: values.sort,
});

export const createQuery = (values: QueryValues) => {
  const trace: Trace<NewsQuery> = {
    list: getQueries().payload.request,
    find: queries => (queries as NewsQuery[]).filter(({ name }) => sameText(name, values.name)),
    answer: ([data]) => ({ data }),
  };
  return request<NewsQuery>(CREATE_QUERY, {
    url: endpoints.queries,
    method: httpMethods.post,
    answer: 'record',
    data: queryFields(values),
    trace,
  });
};

export const editQuery = (id: Id, fields: ReturnType<typeof queryFields>) =>
  request<NewsQuery>(EDIT_QUERY, {
    url: pathOf(endpoints.queries, id),
    method: httpMethods.put,
    answer: 'record',
    data: fields,
  });

export const deleteQuery = (id: Id) =>
  request<unknown, { id: Id }>(
    DELETE_QUERY,
    { url: pathOf(endpoints.queries, id), method: httpMethods.delete },
    { id },
  );

export const selectQuery = (query: NewsSearch | undefined) => localAction(SELECT_QUERY, { query });

export const setLatestNewsFilters = (latestNewsFilters: LatestNewsFilters) =>
  localAction(SET_LATEST_NEWS_FILTERS, { latestNewsFilters });
