import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { usePaging } from '@/kit/list';
import {
  FIRST_NEWS_PAGE,
  getNewsContent,
  getQueries,
  searchWithQuery,
  selectedIds,
  selectQuery,
  setLatestNewsFilters,
} from '../actions/news';
import { newsOptionsKey, type NewsView } from './newsOptions';
import { getDefaultNewsFilters, getLatestNewsFilters } from './selectors';

/** The articles of the latest news, or of the selected query. Without one the first saved query is selected. */
export function useNews(view: NewsView) {
  const dispatch = useAppDispatch();
  const news = useAppSelector(state => state.explore.news);
  const query = useAppSelector(state => state.explore.selectedQuery);
  const filters = selectedIds(useAppSelector(getLatestNewsFilters));
  const defaults = useAppSelector(getDefaultNewsFilters);
  const isLatest = view === newsOptionsKey.latest;
  // Without a query, the slice still holds the articles of another search.
  const held = isLatest || query ? news : undefined;

  // With another time zone, the default country changes.
  useEffect(() => void dispatch(setLatestNewsFilters(defaults)), [dispatch, defaults]);

  const paging = usePaging({
    query: [view, isLatest ? filters : query],
    firstPage: FIRST_NEWS_PAGE,
    count: held?.items.length,
    total: held?.total_count,
    async load(page, isWanted) {
      if (isLatest) return dispatch(getNewsContent(filters, page));
      if (query) return dispatch(searchWithQuery(query, page));
      const result = await dispatch(getQueries());
      if (succeeded(result) && isWanted()) dispatch(selectQuery(result.payload.data[0]));
      return result;
    },
  });

  return { articles: held?.items ?? [], paging };
}
