import { useRef, useState } from 'react';
import { useSearch } from '@/kit';
import { usePages } from '@/kit/list';
import { orientations, searchColors } from '../stockPhotoFilters';
import { loadPhotos, type PhotoSearch, type StockPhoto } from './unsplash';

const SEARCH_DELAY = 1200;

const noFilters = { orientation: orientations[0], color: searchColors[0] };

/** The photos for a text and its filters, asked for once neither has changed for a while. */
export function usePhotoSearch() {
  const [filters, setFilters] = useState(noFilters);
  const newestFilters = useRef(filters);
  const search = useSearch({
    delay: SEARCH_DELAY,
    async ask(query): Promise<PhotoSearch> {
      const { orientation, color } = newestFilters.current;
      return { query, orientation: orientation.value, color: color.value };
    },
  });
  const { items, paging } = usePages<StockPhoto>({
    query: search.answer,
    firstPage: 1,
    keyOf: ({ id }) => id,
    load: page => loadPhotos(search.answer, page),
  });

  function changeFilters(change: Partial<typeof filters>) {
    newestFilters.current = { ...filters, ...change };
    setFilters(newestFilters.current);
    search.setText(search.text);
  }

  return {
    text: search.text,
    setText: search.setText,
    filters,
    changeFilters,
    photos: items,
    // The wait counts as loading: what is held no longer answers the question on screen.
    paging: search.isSearching ? { ...paging, loading: 'first' as const, failed: null } : paging,
  };
}
