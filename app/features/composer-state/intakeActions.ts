import { INCREMENT_SELECTED_MEDIA, NEW_POST_SHARE_DATA, UPDATE_PROCESSING_MEDIA } from '@/core/actionTypes';
import { localAction } from '@/core/store/localAction';
import type { SharedEntry } from '@/device/types';

export const incrementSelectedMedia = () => localAction(INCREMENT_SELECTED_MEDIA);

export const updateProcessingMedia = (selected: number, pending: number) =>
  localAction(UPDATE_PROCESSING_MEDIA, { processingMedia: { selected, pending } });

/** Shared or pasted files for the composer to upload; null once they have been dealt with. */
export const newPostShareData = (shareData: SharedEntry[] | null) => localAction(NEW_POST_SHARE_DATA, { shareData });
