import type { Draft } from '@reduxjs/toolkit';
import type { getLabels, getLabelsForType } from '@/core/actions/labels';
import * as types from '@/core/actionTypes';
import { sliceReducer, type Rules } from '@/core/store/sliceReducer';
import type { Id, Media, UploadInfo, VersionMedia } from '@/foundation/records';
import { hasId, sameId } from '@/foundation/rules/ids';
import { isSameItem, isUploading } from '@/foundation/rules/mediaItems';
import { labelsType } from '@/foundation/tables/labels';
import { withoutDoubles } from '@/kit/list/rows';
import type * as actions from './actions';
import {
  defaultMediaLibraryFilters,
  mediaLibrarySource,
  type MediaLibraryFilter,
  type MediaLibrarySource,
} from './library/filterOptions';

interface SourceEntry {
  /** The service's records, and in My media the placeholders of running uploads. */
  media: VersionMedia[];
  /** How many records the service has for the query. */
  total: number;
}

interface MediaLibraryState {
  /** By source; the workspace's own media, whose source is null, lie under "null". */
  mediaLibraryAllSources: Partial<Record<`${MediaLibrarySource}`, SourceEntry>>;
  /** The source that is loading. Compare with false: null is a source. */
  mediaLibraryLoading: MediaLibrarySource | false;
  /** The first page of My media is on its way. */
  isMyMediaReloading?: boolean;
  /** In the order of selection. */
  selectedMedias: actions.SelectedMedia[];
  mediaLibraryIsSelecting: boolean;
  mediaLibraryFilters: readonly MediaLibraryFilter[];
  selectedLabels: Id[];
  searchText?: string;
  /** The sources that have to load their first page again. Never cleared: each new list is a new order. */
  mediaSourcesToBeRefreshed?: MediaLibrarySource[];
  saveMediaChangesLoading?: boolean;
  mediaFromUrlLoading?: boolean;
  /** The slice then belongs to the library in a picker's sheet, not to the Media tab. */
  isPickerOpen?: boolean;
  /** Unknown until the first switch of workspace: before that, no upload can belong to another one. */
  workspaceId?: Id;
}

type State = Draft<MediaLibraryState>;

const initialState: MediaLibraryState = {
  mediaLibraryAllSources: {},
  mediaLibraryLoading: false,
  selectedMedias: [],
  mediaLibraryIsSelecting: false,
  mediaLibraryFilters: defaultMediaLibraryFilters,
  selectedLabels: [],
};

const myMediaOf = (state: State) => (state.mediaLibraryAllSources.null ??= { media: [], total: 0 });

function replaceEverywhere(entries: (SourceEntry | undefined)[], wanted: Media, change: (item: Media) => Media) {
  for (const { media } of entries.filter(entry => entry !== undefined)) {
    const index = media.findIndex(item => isSameItem(item, wanted));
    const item = media[index];
    if (item && !isUploading(item)) media[index] = change(item);
  }
}

export const keyOf = (item: VersionMedia) => (isUploading(item) ? item.uploadInfo.uploadId : (item.id ?? item.path));

/** A first page that is on its way may lack new records, and the service may give them their ids only in its list. */
const needReload = ({ isMyMediaReloading }: State, records: readonly Media[]) =>
  isMyMediaReloading || records.some(({ id }) => id == null);

function reloadMyMedia(state: State) {
  state.mediaSourcesToBeRefreshed = [mediaLibrarySource.myMedia];
}

function takeOut(entry: SourceEntry, isGone: (item: VersionMedia) => boolean) {
  const held = entry.media.length;
  entry.media = entry.media.filter(item => !isGone(item));
  entry.total -= held - entry.media.length;
}

/** Puts new records in front or in a placeholder's place. A reload may have brought them already. */
function addRecords(entry: SourceEntry, records: readonly Media[], uploadInfo?: UploadInfo) {
  takeOut(entry, item => records.some(record => isSameItem(item, record)));
  if (uploadInfo) entry.media.splice(placeOf(entry, uploadInfo), 1, ...records);
  else entry.media.unshift(...records);
  entry.total += records.length;
}

const placeOf = ({ media }: SourceEntry, { uploadId }: UploadInfo) =>
  media.findIndex(item => item.uploadInfo?.uploadId === uploadId);

const createdAt = (item: VersionMedia | undefined) => Date.parse(item?.created_at ?? '') || 0;

/** An item that belongs behind the loaded pages comes with its own page. */
function addFavorite(favorites: SourceEntry, item: Media) {
  const { media, total } = favorites;
  if (media.some(({ id }) => id === item.id)) return;
  if (total > media.length && createdAt(item) <= createdAt(media.at(-1))) return;
  favorites.total++;
  favorites.media = [...media, { ...item, favorite: true }].sort((a, b) => createdAt(b) - createdAt(a));
}

function itemRules(on: Rules<MediaLibraryState>) {
  on.loading('saveMediaChangesLoading', types.SAVE_MEDIA_CHANGES);
  on.loading('mediaFromUrlLoading', types.MEDIA_FROM_URL);

  on.request<typeof actions.getMediaLibrary>(types.GET_MEDIA_LIBRARY, (state, _request, { page, source }) => {
    state.mediaLibraryLoading = source;
    if (page === 0 && source === mediaLibrarySource.myMedia) state.isMyMediaReloading = true;
  });
  on.end<typeof actions.getMediaLibrary>(types.GET_MEDIA_LIBRARY, (state, { page, source }) => {
    state.mediaLibraryLoading = false;
    if (page === 0 && source === mediaLibrarySource.myMedia) state.isMyMediaReloading = false;
  });
  on.success<typeof actions.getMediaLibrary>(types.GET_MEDIA_LIBRARY, (state, { data }, { page, source }) => {
    const before = state.mediaLibraryAllSources[`${source}`]?.media ?? [];
    const held = page === 0 ? before.filter(isUploading) : before;
    const media = withoutDoubles([...held, ...data.media], keyOf);
    state.mediaLibraryAllSources[`${source}`] = { ...data, total: data.total ?? 0, media };
  });

  on.success<typeof actions.saveMediaChanges>(types.SAVE_MEDIA_CHANGES, (state, { data }) => {
    replaceEverywhere(Object.values(state.mediaLibraryAllSources), data, () => data);
  });
  on.success<typeof actions.mediaLibraryDeleteMedia>(
    types.MEDIA_LIBRARY_DELETE_MEDIAS,
    (state, { data }, { medias }) => {
      for (const entry of Object.values(state.mediaLibraryAllSources)) {
        takeOut(entry, ({ id }) => hasId(data.deleted_ids, id));
      }
      state.mediaSourcesToBeRefreshed = [
        ...new Set([mediaLibrarySource.myMedia, ...medias.map(({ source }) => source)]),
      ];
    },
  );
  on.success<typeof actions.mediaLibraryAddFavorites>(
    types.MEDIA_LIBRARY_ADD_FAVORITES,
    (state, { data }, { medias, favorite }) => {
      const { favorites, ...others } = state.mediaLibraryAllSources;
      for (const changed of medias.filter(({ id }) => hasId(data.updated_ids, id))) {
        replaceEverywhere(Object.values(others), changed, item => ({ ...item, favorite }));
        if (favorite && favorites) addFavorite(favorites, changed);
      }
      state.mediaSourcesToBeRefreshed = [mediaLibrarySource.favorite];
    },
  );
  on.action(types.RELOAD_MY_MEDIA, reloadMyMedia);
  on.action<typeof actions.addMediaInLibrary>(types.ADD_MEDIA_IN_LIBRARY, (state, { media }) => {
    if (!state.isPickerOpen) addRecords(myMediaOf(state), media);
    if (state.isPickerOpen || needReload(state, media)) reloadMyMedia(state);
  });
}

function choiceRules(on: Rules<MediaLibraryState>) {
  on.action<typeof actions.selectMediaInMediaLibrary>(types.MEDIA_LIBRARY_SELECT_MEDIA, (state, { media }) => {
    const index = state.selectedMedias.findIndex(item => isSameItem(item, media));
    if (index < 0) state.selectedMedias.push(media);
    else state.selectedMedias.splice(index, 1);
  });
  on.action(types.MEDIA_LIBRARY_SWITCH_MODE, state => {
    state.mediaLibraryIsSelecting = true;
  });
  on.action(types.MEDIA_LIBRARY_REMOVE_ALL_SELECTIONS, state => {
    state.selectedMedias = [];
    state.mediaLibraryIsSelecting = false;
  });
  on.action<typeof actions.mediaLibrarySaveFilters>(types.MEDIA_LIBRARY_SAVE_FILTERS, (state, { filters }) => ({
    ...state,
    mediaLibraryFilters: filters,
  }));
  on.action<typeof actions.mediaLibrarySearchTextChange>(types.MEDIA_LIBRARY_SEARCH_TEXT_CHANGE, (state, payload) => {
    state.searchText = payload.searchText;
  });
  on.action<typeof actions.mediaLibrarySelectedLabelsChange>(
    types.MEDIA_LIBRARY_SELECTED_LABELS_CHANGE,
    (state, { selectedLabels }) => {
      state.selectedLabels = selectedLabels;
    },
  );
  // A label that has lost its chip could never be switched off again.
  on.success<typeof getLabels | typeof getLabelsForType>(
    [types.GET_LABELS, types.GET_LABELS_FOR_TYPE],
    (state, { data }) => {
      if ('type' in data && data.type !== labelsType.medium) return;
      state.selectedLabels = state.selectedLabels.filter(id => data.data.some(label => sameId(label.id, id)));
    },
  );
}

const isForeign = ({ workspaceId }: State, upload: UploadInfo) =>
  workspaceId !== undefined && !sameId(workspaceId, upload.workspaceId);

function uploadRules(on: Rules<MediaLibraryState>) {
  on.action<typeof actions.mediaLibraryUploadMediaStart | typeof actions.mediaLibrarySetMediaProgress>(
    [types.MEDIA_LIBRARY_UPLOAD_MEDIA_START, types.MEDIA_LIBRARY_MEDIA_PROGRESS],
    (state, { uploadInfo }) => {
      // A picker shows only what its caller takes. It gets new items by the reload at the end of their upload.
      if (uploadInfo.failed || state.isPickerOpen || isForeign(state, uploadInfo)) return;
      const entry = myMediaOf(state);
      const item = entry.media[placeOf(entry, uploadInfo)];
      // The placeholder may also be missing in the middle of an upload, since a reset drops it.
      if (!item) entry.media.unshift({ uploadInfo });
      else if (!item.uploadInfo?.uploaded) item.uploadInfo = uploadInfo;
    },
  );
  on.action<typeof actions.mediaLibrarySetMediaUpload>(
    types.MEDIA_LIBRARY_MEDIA_UPLOAD,
    (state, { response, uploadInfo }) => {
      const entry = state.mediaLibraryAllSources.null;
      if (!entry || isForeign(state, uploadInfo)) return;
      const hasPlace = placeOf(entry, uploadInfo) >= 0;
      const records = [response].flat().map(record => ({ ...record, uploadInfo }));
      if (hasPlace) addRecords(entry, records, uploadInfo);
      if (!hasPlace || needReload(state, records)) reloadMyMedia(state);
    },
  );
  on.action<typeof actions.mediaLibrarySetMediaUploadError>(
    types.MEDIA_LIBRARY_MEDIA_ERROR,
    (state, { uploadInfo }) => {
      const entry = state.mediaLibraryAllSources.null;
      const place = entry ? placeOf(entry, uploadInfo) : -1;
      if (place >= 0) entry?.media.splice(place, 1);
    },
  );
}

export const mediaLibraryReducer = sliceReducer(initialState, on => {
  itemRules(on);
  choiceRules(on);
  uploadRules(on);
  on.action<typeof actions.resetMediaLibrary>(types.RESET_MEDIA_LIBRARY, ({ workspaceId, isPickerOpen }, handOver) => ({
    ...initialState,
    workspaceId,
    isPickerOpen,
    ...handOver,
  }));
  on.workspaceLeft(({ isPickerOpen }, workspaceId) => ({ ...initialState, workspaceId, isPickerOpen }));
});
