import type { AppThunk } from '@/core/hooks';
import { succeeded, type FailAction } from '@/core/request';
import { getHomeNews, getHomeQueryNews, getHomeRssItems, getQueries } from '@/features/explore';
import type { Article } from '@/foundation/records';
import { AppStrings, type TextKey } from '@/i18n';
import type { Page } from '@/kit/list';

const MOST_ARTICLES = 10;

export type Articles = Page<Article> | FailAction | undefined;
type Load = AppThunk<Promise<Articles>>;

const firstOf = (articles: Article[] | undefined) => articles?.slice(0, MOST_ARTICLES) ?? [];
const withPictures = (articles: Article[]) => articles.filter(({ images }) => images?.length);

const loadNews: Load = async (dispatch, getState) => {
  const result = await dispatch(getHomeNews(getState().users.userProfile?.settings?.timezone));
  if (!succeeded(result)) return result;
  const all = firstOf(result.payload.data.items);
  const pictured = withPictures(all);
  return { items: pictured.length > 0 ? pictured : all };
};

const loadFirstQuery: Load = async dispatch => {
  const queries = await dispatch(getQueries());
  if (!succeeded(queries)) return queries;
  const [query] = queries.payload.data;
  if (!query) return { items: [] };
  const result = await dispatch(getHomeQueryNews(query));
  return succeeded(result) ? { items: withPictures(firstOf(result.payload.data.items)) } : result;
};

/** The articles are read from the slice, which follows when one is deleted or used. */
const loadRssItems: Load = async dispatch => {
  const result = await dispatch(getHomeRssItems());
  return succeeded(result) ? { items: [] } : result;
};

export interface Source {
  value: 'news' | 'queries' | 'rss';
  title: TextKey;
  load: Load;
  /** Where it is empty: the button, and the position of the explore tab that it opens. */
  remedy?: { title: TextKey; tab: number };
}

export const sources: [Source, ...Source[]] = [
  { value: 'news', title: AppStrings.EXPLORE_NEWS, load: loadNews },
  {
    value: 'queries',
    title: AppStrings.EXPLORE_QUERIES,
    load: loadFirstQuery,
    remedy: { title: AppStrings.EXPLORE_ADD_QUERY, tab: 0 },
  },
  {
    value: 'rss',
    title: AppStrings.EXPLORE_RSS_FEEDS,
    load: loadRssItems,
    remedy: { title: AppStrings.EXPLORE_ADD_RSS_FEED, tab: 1 },
  },
];
