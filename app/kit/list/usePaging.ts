import { useCallback, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useAppSelector } from '@/core/hooks';
import { pageLoader, type PageSource, type PagingState } from './pageLoader';

export interface Paging extends Omit<PagingState, 'isExhausted'> {
  /** Differs for each query. */
  key: string;
  hasMore: boolean;
  /** Loads the next page, or the failed one again: true when it has come. Calls meanwhile wait for that page too. */
  more: () => Promise<boolean>;
  /** Loads the first page again. The records stay on screen meanwhile. */
  reload: () => Promise<void>;
}

export interface PagingOptions {
  /** All that the list depends on except the workspace, as plain data. When it changes, the list starts anew. */
  query?: unknown;
  /** Usually `page => dispatch(getThings(page))`. Mark the request `onlyNewest`, or a late page reaches the slice. */
  load: PageSource['load'];
  /** 0 unless given. */
  firstPage?: number;
  /**
   * How many records are held, before any filter of the screen's own. When it falls, a page is loaded a second time,
   * since the service's pages have shifted. So a slice must skip the records that it already holds when it adds a page.
   */
  count?: number;
  /** How many records the service has. Leave out `count` and `total` for a list that comes in one piece. */
  total?: number;
  /** The last page that the slice holds. Give it where other screens load into the same slice. */
  page?: number;
}

/** Loads the pages of a list whose records a slice keeps. Hand the result to `PagedList`. */
export function usePaging({ query, load, firstPage = 0, count = 0, total = 0, page }: PagingOptions): Paging {
  const workspaceId = useAppSelector(state => state.auth.workspaceId);
  const key = JSON.stringify([String(workspaceId), query]);
  const source = { load, firstPage, page, count, hasMore: count < total };

  // Made while drawing, so that no frame shows the old query's records as the answer to the new one.
  const [current, setCurrent] = useState(() => ({ key, loader: pageLoader(source) }));
  if (current.key !== key) setCurrent({ key, loader: pageLoader(source) });
  const { loader } = current;

  const newest = useRef(loader);
  useLayoutEffect(() => {
    newest.current = loader;
    loader.follow(source);
  });
  // Both may be called after a slow request. They then load the list that is shown now, not the earlier query's.
  const more = useCallback(() => newest.current.more(), []);
  const reload = useCallback(() => newest.current.reload(), []);

  useEffect(() => {
    void loader.reload();
    return loader.stop;
  }, [loader]);

  const { isExhausted, ...state } = useSyncExternalStore(loader.state.subscribe, loader.state.get);
  return { ...state, key, hasMore: source.hasMore && !isExhausted, more, reload };
}
