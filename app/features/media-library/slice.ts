import type { Id, Media, VersionMedia } from '@/core/records';
import { sliceReducer } from '@/core/store/sliceReducer';
import {
  defaultMediaLibraryFilters,
  type MediaLibraryFilter,
  type MediaLibrarySource,
} from '@/foundation/tables/mediaLibrary';

export interface MediaLibraryState {
  /** By source; the workspace's own media, whose source is null, lie under "null". */
  mediaLibraryAllSources: Partial<Record<`${MediaLibrarySource}`, { media: VersionMedia[]; total: number }>>;
  /** The source that is loading. Compare with false: null is a source. */
  mediaLibraryLoading: MediaLibrarySource | false;
  /** In the order of selection. */
  selectedMedias: (Media & { source: MediaLibrarySource })[];
  mediaLibraryIsSelecting: boolean;
  mediaLibraryFilters: readonly MediaLibraryFilter[];
  selectedLabels: Id[];
  searchText?: string;
  /** The sources that have to load their first page again. */
  mediaSourcesToBeRefreshed?: MediaLibrarySource[];
  saveMediaChangesLoading?: boolean;
  mediaFromUrlLoading?: boolean;
}

const initialState: MediaLibraryState = {
  mediaLibraryAllSources: {},
  mediaLibraryLoading: false,
  selectedMedias: [],
  mediaLibraryIsSelecting: false,
  mediaLibraryFilters: defaultMediaLibraryFilters,
  selectedLabels: [],
};

export const mediaLibraryReducer = sliceReducer(initialState);
