import { useState } from 'react';
import type { TypeFilter } from '@/foundation/tables/postFilters';
import { useSearch } from '@/kit';
import {
  postInsightsDefaultSortBy,
  postInsightsDefaultSortType,
  type SortDirection,
  type SortField,
} from '../filters/sorting';

interface Order {
  sortBy: SortField;
  sortType: SortDirection;
  postType?: TypeFilter;
}

export type ListChoice = ReturnType<typeof useListChoice>;

/** How the user has searched, sorted and narrowed a list. */
export function useListChoice(defaultSortType = postInsightsDefaultSortType) {
  const search = useSearch({ delay: 100 });
  const [hasTyped, setHasTyped] = useState(false);
  const [order, setOrder] = useState<Order>({ sortBy: postInsightsDefaultSortBy, sortType: defaultSortType });
  const keys = { sortBy: order.sortBy.key, sortType: order.sortType.key, postType: order.postType?.key };

  return {
    order,
    setOrder,
    text: search.text,
    setText(text: string) {
      setHasTyped(true);
      search.setText(text);
    },
    isDefault: keys.sortBy === postInsightsDefaultSortBy.key && keys.sortType === defaultSortType.key && !keys.postType,
    /** Differs for each choice. */
    key: JSON.stringify([search.term, keys]),
    /** For the request. */
    asked: { ...keys, query: hasTyped ? search.term : undefined },
  };
}
