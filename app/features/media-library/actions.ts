import * as types from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { jobRequest, request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { Id, Label, Media, MediaType, UploadInfo } from '@/foundation/records';
import type { MediaFromUrlType } from '@/foundation/tables/mediaSources';
import type { MediaLibraryFilter, MediaLibrarySource } from './library/filterOptions';
import type { UploadedMedia } from './upload/types';

/** An item with the source in whose list it was selected. */
export type SelectedMedia = Media & { source: MediaLibrarySource };

interface MediaQuery {
  page: number;
  filters: { types?: readonly MediaType[]; used?: readonly boolean[] };
  source: MediaLibrarySource;
  search?: string;
  labels?: readonly Id[];
}

export const getMediaLibrary = ({ page, filters, source, search, labels }: MediaQuery) =>
  request<{ media: Media[]; total: number }, Pick<MediaQuery, 'page' | 'source'>>(
    types.GET_MEDIA_LIBRARY,
    {
      url: endpoints.media,
      method: httpMethods.get,
      outdatedBy: [endpoints.media],
      answer: 'record',
      params: { page, ...filters, source: [source ?? ''], search, labels },
      onlyNewest: String(source),
    },
    { page, source },
  );

/** Unlike the library's own loads, it changes no list. An entry found by its id may hold only its validity. */
export const findMedia = (params: { ids: Id[] } | { page: number; search: string | undefined }) =>
  request<{ media?: Partial<Media>[] }>(types.FIND_MEDIA, {
    url: endpoints.media,
    method: httpMethods.get,
    answer: 'record',
    params,
  });

const idsOf = (medias: readonly Media[]) => medias.flatMap(({ id }) => id ?? []);

/** Takes the mark away when all of them have it. The answer leaves out those that the user may not change. */
export function mediaLibraryAddFavorites(medias: readonly Media[]) {
  const favorite = !medias.every(media => media.favorite);
  return request<{ updated_ids: Id[] }, { medias: readonly Media[]; favorite: boolean }>(
    types.MEDIA_LIBRARY_ADD_FAVORITES,
    { url: endpoints.mediaFavorite, method: httpMethods.put, answer: 'record', data: { ids: idsOf(medias), favorite } },
    { medias, favorite },
  );
}

export const mediaLibraryDeleteMedia = (medias: readonly SelectedMedia[]) =>
  request<{ deleted_ids: Id[] }, { medias: readonly SelectedMedia[] }>(
    types.MEDIA_LIBRARY_DELETE_MEDIAS,
    { url: endpoints.media, method: httpMethods.delete, answer: 'record', data: { ids: idsOf(medias) } },
    { medias },
  );

/** A label without an id is a new one. */
export const saveMediaChanges = (
  mediaId: Id,
  name: string,
  caption: string,
  labels: readonly (Label | Omit<Label, 'id'>)[],
) =>
  request<Media>(types.SAVE_MEDIA_CHANGES, {
    url: endpoints.saveMedia(mediaId),
    method: httpMethods.put,
    answer: 'record',
    data: { media: { name, caption, labels }, mediaId },
  });

interface MediaFromUrl {
  media: readonly (Partial<Media> & { url: string; source?: 'unsplash' })[];
  type: MediaFromUrlType;
  directUpload: boolean;
  inLibrary: boolean;
}

/** Read its result with `mediaFromUrlOutcome`. */
export const generateMediaFromUrl = (order: MediaFromUrl) =>
  jobRequest(types.MEDIA_FROM_URL, {
    url: endpoints.mediaFromUrl,
    method: httpMethods.post,
    data: { ...order, token: null },
    // Media for a post alone stand in no list, and do no harm if they are made twice.
    isRepeatable: !order.inLibrary,
  });

/** Makes the grid of "My media" load again, with its own search and filters. */
export const reloadMyMedia = () => localAction(types.RELOAD_MY_MEDIA);

export const addMediaInLibrary = (media: readonly Media[]) => localAction(types.ADD_MEDIA_IN_LIBRARY, { media });

/** Unselects it if it is selected. */
export const selectMediaInMediaLibrary = (media: SelectedMedia) =>
  localAction(types.MEDIA_LIBRARY_SELECT_MEDIA, { media });

export const mediaLibrarySwitchMode = () => localAction(types.MEDIA_LIBRARY_SWITCH_MODE);

export const mediaLibraryRemoveAllSelections = () => localAction(types.MEDIA_LIBRARY_REMOVE_ALL_SELECTIONS);

export const mediaLibrarySaveFilters = (filters: readonly MediaLibraryFilter[]) =>
  localAction(types.MEDIA_LIBRARY_SAVE_FILTERS, { filters });

export const mediaLibrarySearchTextChange = (searchText: string) =>
  localAction(types.MEDIA_LIBRARY_SEARCH_TEXT_CHANGE, { searchText });

export const mediaLibrarySelectedLabelsChange = (selectedLabels: Id[]) =>
  localAction(types.MEDIA_LIBRARY_SELECTED_LABELS_CHANGE, { selectedLabels });

export const mediaLibraryUploadMediaStart = (uploadInfo: UploadInfo) =>
  localAction(types.MEDIA_LIBRARY_UPLOAD_MEDIA_START, { uploadInfo });

export const mediaLibrarySetMediaProgress = (progress: number, uploadInfo: UploadInfo) =>
  localAction(types.MEDIA_LIBRARY_MEDIA_PROGRESS, { progress, uploadInfo });

export const mediaLibrarySetMediaUpload = (response: UploadedMedia, uploadInfo: UploadInfo) =>
  localAction(types.MEDIA_LIBRARY_MEDIA_UPLOAD, { response, uploadInfo });

export const mediaLibrarySetMediaUploadError = (uploadInfo: UploadInfo) =>
  localAction(types.MEDIA_LIBRARY_MEDIA_ERROR, { uploadInfo });

/** Empties the slice. With `isPickerOpen`, a picker's library takes it over from the Media tab, or gives it back. */
export const resetMediaLibrary = (handOver: { isPickerOpen?: boolean } = {}) =>
  localAction(types.RESET_MEDIA_LIBRARY, handOver);
