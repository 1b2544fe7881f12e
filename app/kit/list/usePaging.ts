import { useCallback, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useAppSelector } from '@/core/hooks';
import { pageLoader, type PageSource, type PagingState } from './pageLoader';

export interface Paging extends Omit<PagingState, 'isExhausted'> {
  /** Differs for each query. */
  key: string;
  hasMore: boolean;
  /** The next page, or the failed one again: true when it has come. While it is on its way, that one is awaited. */
  more: () => Promise<boolean>;
  /** The first page again. The records stay on screen meanwhile. */
  reload: () => Promise<void>;
}

export interface PagingOptions {
  /** All that the list depends on but the workspace, as plain data. Other contents start the list anew. */
  query?: unknown;
  /** Mostly `page => dispatch(getThings(page))`. Mark the request `onlyNewest`, or a late page reaches the slice. */
  load: PageSource['load'];
  /** 0 unless given. */
  firstPage?: number;
  /**
   * How many records are held, before any filter of the screen's own. When it falls, a page that is held is asked for
   * again, since the service's pages have shifted: so a slice joins pages without the records that it holds.
   */
  count?: number;
  /** How many the service has. Leave both out for a list that comes in one piece. */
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
  // A change can take long: whoever asks after it means the list as it is now, and not the query of then.
  const more = useCallback(() => newest.current.more(), []);
  const reload = useCallback(() => newest.current.reload(), []);

  useEffect(() => {
    void loader.reload();
    return loader.stop;
  }, [loader]);

  const { isExhausted, ...state } = useSyncExternalStore(loader.state.subscribe, loader.state.get);
  return { ...state, key, hasMore: source.hasMore && !isExhausted, more, reload };
}
