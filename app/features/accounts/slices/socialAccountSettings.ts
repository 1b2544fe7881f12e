import type { Account } from '@/core/records';
import { sliceReducer } from '@/core/store/sliceReducer';

export interface SocialAccountSettingsState {
  /** The account whose settings are open. */
  chosenAccount?: Account;
  /** Also raised when the account has moved to another workspace. */
  deletedAllScheduledPosts: boolean;
  updateSocialAccountImageLoading?: boolean;
  syncSocialAccountInfoLoading?: boolean;
  syncSocialAccountPostsLoading?: boolean;
  autoSyncSocialAccountLoading?: boolean;
  duplicateSocialAccountSettingsLoading?: boolean;
  moveWorkspaceLoading?: boolean;
  deleteScheduledPostsLoading?: boolean;
  getMembersForSocialAccountLoading?: boolean;
  putMembersForSocialAccountLoading?: boolean;
  putPinterestDefaultBoardLoading?: boolean;
  putWordpressDefaultAdminLoading?: boolean;
  putFacebookDefaultLocationLoading?: boolean;
}

const initialState: SocialAccountSettingsState = { deletedAllScheduledPosts: false };

export const socialAccountSettingsReducer = sliceReducer(initialState);
