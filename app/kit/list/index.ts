export { PagedList, type PagedListHandle, type PagedListProps } from './PagedList';
export { LoadFailure } from './pageLoader';
export { ReloadButton } from './ReloadButton';
export { ReloadRow } from './ReloadRow';
export { ReloadScrollView } from './ReloadScrollView';
export type { Section } from './rows';
export { usePages, type Page } from './usePages';
export { usePaging, type Paging } from './usePaging';
