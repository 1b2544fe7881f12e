import type { shouldPostMediaToSocials, shouldPostTextToSocials } from '@/core/actions/tools';
import {
  DOWNLOAD_MEDIA,
  DOWNLOADER_SET_URL,
  GET_AI_TOOLS_CONFIG,
  PUT_AI_TOOLS_SUBMIT,
  REFRESH_RECENT_DOWNLOADS,
  SHOULD_POST_MEDIA_TO_SOCIALS,
  SHOULD_POST_TEXT_TO_SOCIALS,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { SavedMedia } from '@/device/types';
import type { downloaderSetUrl, refreshRecentDownloads } from './actions';

interface ToolsState {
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
  on.loading('downloadMediaLoading', DOWNLOAD_MEDIA);
  on.loading('getAIToolsConfigLoading', GET_AI_TOOLS_CONFIG);
  on.loading('submitAIToolsLoading', PUT_AI_TOOLS_SUBMIT);

  on.action<typeof downloaderSetUrl>(DOWNLOADER_SET_URL, (state, { downloaderUrl }) => {
    state.downloaderUrl = downloaderUrl;
  });
  on.action<typeof refreshRecentDownloads>(REFRESH_RECENT_DOWNLOADS, (state, { shouldRefreshRecentDownloads }) => {
    state.shouldRefreshRecentDownloads = shouldRefreshRecentDownloads;
  });
  on.action<typeof shouldPostMediaToSocials>(SHOULD_POST_MEDIA_TO_SOCIALS, (state, { mediaToBePostedToSocials }) => {
    state.mediaToBePostedToSocials = mediaToBePostedToSocials;
  });
  on.action<typeof shouldPostTextToSocials>(SHOULD_POST_TEXT_TO_SOCIALS, (state, { textToBePostedToSocials }) => {
    state.textToBePostedToSocials = textToBePostedToSocials;
  });
});
