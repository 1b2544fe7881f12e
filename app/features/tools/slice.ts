import { sliceReducer } from '@/core/store/sliceReducer';
import type { SavedMedia } from '@/device/types';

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

export const toolsReducer = sliceReducer(initialState);
