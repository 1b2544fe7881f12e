import {
  CALL_OFF_POST_WAIT,
  CHANGE_MEDIA_ORDER,
  NEW_POST_ADD_TAGS_FOR_MEDIA,
  NEW_POST_MEDIA_FAILURES,
  NEW_POST_MEDIA_REMOVE,
  NEW_POST_MEDIA_WARNINGS,
  NEW_POST_SET_MEDIA_CAPTION,
  NEW_POST_SET_MEDIA_COVER,
  NEW_POST_USE_MEDIA,
  REMOVE_FOLLOW_UP_COMMENTS_MEDIA,
  UPLOAD_DATA_URI,
  UPLOAD_FROM_LIBRARY,
  URL_TO_DATA_URI,
  VALIDATE_MEDIA,
} from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { Id, Media, MediaFailure, ProductTag, Provider, UserTag, VersionMedia } from '@/foundation/records';

// Pass these creators the store's own record of an item, not a copy: a list can hold the same picture twice.

/** Adds finished items, or puts the first in place of the edited version's item at `index`. */
export const newPostUseMedia = (media: readonly Media[], index: number | null = null) =>
  localAction(NEW_POST_USE_MEDIA, { media, index });

export const newPostSetMediaRemove = (mediaRemoved: VersionMedia) =>
  localAction(NEW_POST_MEDIA_REMOVE, { mediaRemoved });

/** The edited version's items in their new order. */
export const newPostChangeMediaOrder = (medias: readonly VersionMedia[]) => localAction(CHANGE_MEDIA_ORDER, { medias });

export const newPostSetMediaCaption = (media: VersionMedia, text: string | null) =>
  localAction(NEW_POST_SET_MEDIA_CAPTION, { media, text });

/** A video's frames, uploaded ones included, and the index of the chosen one. */
export const newPostSetMediaCover = (media: Media, cover: Pick<Media, 'thumbnails' | 'default_thumbnail'>) =>
  localAction(NEW_POST_SET_MEDIA_COVER, { media, cover });

export const newPostAddTagsForMedia = (
  media: Media,
  provider: Provider,
  user_tags: UserTag[],
  product_tags: ProductTag[],
  collaborator_tags: UserTag[],
) => localAction(NEW_POST_ADD_TAGS_FOR_MEDIA, { media, provider, user_tags, product_tags, collaborator_tags });

export const newPostSetMediaFailures = (mediaFailures: MediaFailure[]) =>
  localAction(NEW_POST_MEDIA_FAILURES, { mediaFailures });

export const newPostSetMediaWarnings = (mediaWarnings: Provider[]) =>
  localAction(NEW_POST_MEDIA_WARNINGS, { mediaWarnings });

/** Whether saved media still suit the networks. */
export const validateMedia = (ids: readonly Id[]) =>
  request<{ media: Pick<Media, 'id' | 'validity'>[] }>(VALIDATE_MEDIA, {
    url: endpoints.media,
    method: httpMethods.get,
    answer: 'record',
    params: { ids },
    droppedBy: [CALL_OFF_POST_WAIT],
  });

export const urlToDataUri = (url: string) =>
  request<{ data: string }>(URL_TO_DATA_URI, {
    url: endpoints.urlToDataUri,
    method: httpMethods.post,
    answer: 'record',
    data: { url },
    isRepeatable: true,
  });

export const uploadDataUri = (data: string) =>
  request<Media>(UPLOAD_DATA_URI, {
    url: endpoints.uploadDataUri,
    method: httpMethods.post,
    answer: 'record',
    data: { data },
    isRepeatable: true,
  });

/** Copies a library item for a comment. `url` is the item's `path`. */
export const uploadMediaFromLibrary = (url: string) =>
  request<Media[]>(UPLOAD_FROM_LIBRARY, {
    url: endpoints.uploadMediaFromLibrary,
    method: httpMethods.post,
    answer: 'list',
    data: { media: [{ url }] },
    isRepeatable: true,
  });

export const removeFollowUpCommentsMedia = () => localAction(REMOVE_FOLLOW_UP_COMMENTS_MEDIA);
