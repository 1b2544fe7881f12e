import type { MediaType, PostType } from '@/foundation/records';
import { defaultMediaLibraryFilters, type MediaLibraryFilter } from './filterOptions';

export type Filters = readonly MediaLibraryFilter[];

/** Leaves only the kinds that a picker's caller takes. The Media tab gives none, and keeps all. */
export const cutToKinds = (filters: Filters, mediaTypes?: readonly PostType[]): Filters =>
  filters.map(group =>
    mediaTypes && group.filterTypeKey === 'types'
      ? { ...group, options: group.options.filter(({ key }) => mediaTypes.some(type => type === key)) }
      : group,
  );

export const queryOf = (filters: Filters): { types?: MediaType[]; used?: boolean[] } =>
  Object.fromEntries(
    filters.map(({ filterTypeKey, options }) => [filterTypeKey, options.flatMap(one => (one.selected ? one.key : []))]),
  );

export const areInForce = (filters: Filters) =>
  filters !== defaultMediaLibraryFilters && JSON.stringify(filters) !== JSON.stringify(defaultMediaLibraryFilters);

/** Whether the search or a filter could hide a new item from the grids. Chosen labels don't count. */
export const isNarrowed = (library: { searchText?: string; mediaLibraryFilters: Filters }) =>
  Boolean(library.searchText) || library.mediaLibraryFilters.some(({ options }) => options.some(one => !one.selected));

export const withOptionPressed = (filters: Filters, pressed: MediaLibraryFilter['options'][number]): Filters =>
  filters.map(group => {
    if (!group.options.includes(pressed)) return group;
    const options = group.options.map(option => {
      if (group.exclusionary) return { ...option, selected: option === pressed };
      return option === pressed ? { ...option, selected: !option.selected } : option;
    });
    return { ...group, options };
  });
