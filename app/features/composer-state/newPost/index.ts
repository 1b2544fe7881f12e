import {
  INCREMENT_SELECTED_MEDIA,
  NEW_POST_LOCATION_CUSTOMIZING,
  NEW_POST_SET_SHARE_ITEM,
  NEW_POST_SHARE_DATA,
  UPDATE_PROCESSING_MEDIA,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { incrementSelectedMedia, updateProcessingMedia } from '../actions/uploads';
import type { newPostSetShareItem, newPostShareData } from '../actions/post';
import { initialState } from './state';

export const newPostReducer = sliceReducer(initialState, on => {
  on.action<typeof newPostSetShareItem>(NEW_POST_SET_SHARE_ITEM, (state, { shareItem }) => {
    state.shareItem = shareItem;
  });
  on.action<typeof newPostShareData>(NEW_POST_SHARE_DATA, (state, { shareData }) => {
    state.shareData = shareData;
  });
  on.action<typeof updateProcessingMedia>(UPDATE_PROCESSING_MEDIA, (state, { processingMedia }) => {
    state.processingMedia = processingMedia;
  });
  on.action<typeof incrementSelectedMedia>(INCREMENT_SELECTED_MEDIA, state => {
    state.processingMedia.selected++;
  });
  on.action(NEW_POST_LOCATION_CUSTOMIZING, state => {
    state.customizingLocation = !state.customizingLocation;
  });
});
