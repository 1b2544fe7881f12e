import {
  INCREMENT_PROCESSING_MEDIA,
  INCREMENT_SELECTED_MEDIA,
  NEW_POST_MEDIA_ERROR,
  NEW_POST_MEDIA_PROGRESS,
  NEW_POST_MEDIA_START,
  NEW_POST_MEDIA_UPLOAD,
  UPDATE_PROCESSING_MEDIA,
} from '@/core/actionTypes';
import { localAction } from '@/core/store/localAction';
import type { AppDispatch } from '@/core/store/types';
import type { Media, UploadInfo } from '@/foundation/records';

/** Adds a placeholder, or puts it in place of the edited version's item at `index`. */
export const newPostSetMediaStart = (uploadInfo: UploadInfo, index: number | null = null) =>
  localAction(NEW_POST_MEDIA_START, { uploadInfo, index });

export const newPostSetMediaProgress = (progress: number, uploadInfo: UploadInfo) =>
  localAction(NEW_POST_MEDIA_PROGRESS, { progress, uploadInfo });

/** A document comes back as a list of pictures. */
export const newPostSetMediaUpload = (response: Media | Media[] | undefined, uploadInfo: UploadInfo) =>
  localAction(NEW_POST_MEDIA_UPLOAD, { response, uploadInfo });

export const newPostSetMediaUploadError = (uploadInfo: UploadInfo) => localAction(NEW_POST_MEDIA_ERROR, { uploadInfo });

export const updateProcessingMedia = (selected: number, pending: number) =>
  localAction(UPDATE_PROCESSING_MEDIA, { processingMedia: { selected, pending } });

export const incrementProcessingMedia = () => localAction(INCREMENT_PROCESSING_MEDIA);

export const incrementSelectedMedia = () => localAction(INCREMENT_SELECTED_MEDIA);

/** For `uploadFile` or a `FilePicker`: shows in the post how the upload of one of its media goes. */
export const postUploadCallbacks = (dispatch: AppDispatch) => ({
  onStart: (upload: UploadInfo) => dispatch(newPostSetMediaStart(upload)),
  onProgress: (progress: number, upload: UploadInfo) => dispatch(newPostSetMediaProgress(progress, upload)),
  onResponse: (response: Media | Media[], upload: UploadInfo) => dispatch(newPostSetMediaUpload(response, upload)),
  onError(_text: string, upload: UploadInfo) {
    dispatch(updateProcessingMedia(0, 0));
    dispatch(newPostSetMediaUploadError(upload));
  },
});
