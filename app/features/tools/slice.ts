import { SHOULD_POST_MEDIA_TO_SOCIALS, SHOULD_POST_TEXT_TO_SOCIALS } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { SavedMedia } from '@/device/types';
import type { shouldPostMediaToSocials, shouldPostTextToSocials } from './actions';

export interface ToolsState {
  shouldRefreshRecentDownloads: boolean;
  /** An address that waits for the downloader. */
  downloaderUrl?: string | null;
  /** These two wait for the composer until the user has signed in. */
  mediaToBePostedToSocials?: SavedMedia[] | null;
  textToBePostedToSocials?: string | null;
  downloadMediaLoading?: boolean;
  getAIToolsConfigLoading?: boolean;
  submitAIToolsLoading?: boolean;
}

const initialState: ToolsState = { shouldRefreshRecentDownloads: true };

export const toolsReducer = sliceReducer(initialState, on => {
  on.action<typeof shouldPostMediaToSocials>(SHOULD_POST_MEDIA_TO_SOCIALS, (state, { mediaToBePostedToSocials }) => {
    state.mediaToBePostedToSocials = mediaToBePostedToSocials;
  });
  on.action<typeof shouldPostTextToSocials>(SHOULD_POST_TEXT_TO_SOCIALS, (state, { textToBePostedToSocials }) => {
    state.textToBePostedToSocials = textToBePostedToSocials;
  });
});
