import { useState } from 'react';
import type { FailAction } from '@/core/request';
import { joinPage, type KeyOf } from './rows';
import { type PagingOptions, usePaging } from './usePaging';

export interface Page<Item> {
  items: readonly Item[];
  /** Of the whole list. A source that only knows whether more follows gives Infinity or 0. */
  total?: number;
}

interface Options<Item> extends Pick<PagingOptions, 'query' | 'firstPage'> {
  /** For a request: `succeeded(result) ? { items, total } : result`. Any other source may throw a `LoadFailure`. */
  load: (page: number) => Promise<Page<Item> | FailAction | undefined>;
  keyOf: KeyOf<Item>;
}

/** Like `usePaging`, for records that no slice keeps. `change` edits them without a reload. */
export function usePages<Item>({ query, firstPage = 0, load, keyOf }: Options<Item>) {
  const [{ items, total }, setHeld] = useState<Page<Item>>({ items: [] });

  const paging = usePaging({
    query,
    firstPage,
    count: items.length,
    total,
    async load(page, isWanted) {
      const answer = await load(page);
      if (answer && 'items' in answer && isWanted()) {
        setHeld(held => ({
          items: joinPage(held.items, answer.items, page === firstPage, keyOf),
          total: answer.total,
        }));
      }
      return answer;
    },
  });

  const change = (edit: (items: readonly Item[]) => readonly Item[]) =>
    setHeld(held => {
      const edited = edit(held.items);
      return { items: edited, total: held.total && held.total + edited.length - held.items.length };
    });

  return { items, paging, change };
}
