import type { getAccounts } from '@/core/actions/accounts';
import type { moveWorkspace, setChosenAccount, syncSocialAccountInfo } from '@/core/actions/socialAccountSettings';
import {
  AUTO_SYNC,
  DELETE_ACCOUNT,
  DELETE_ALL_SCHEDULED_POSTS,
  DUPLICATE_SOCIAL_ACCOUNT_SETTINGS,
  GET_ACCOUNTS,
  GET_MEMBERS_FOR_SOCIAL_ACCOUNT,
  MOVE_WORKSPACE,
  PUT_FACEBOOK_DEFAULT_LOCATION,
  PUT_MEMBERS_FOR_SOCIAL_ACCOUNT,
  PUT_PINTEREST_DEFAULT_BOARD,
  PUT_WORDPRESS_DEFAULT_ADMIN,
  SET_CHOSEN_ACCOUNT,
  SYNC_SOCIAL_ACCOUNT,
  SYNC_SOCIAL_ACCOUNT_POSTS,
  TOGGLE_FLAG_FOR_DELETE_SCHEDULE_POSTS,
  UPDATE_SOCIAL_ACCOUNT_IMAGE,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Account, Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';

interface SocialAccountSettingsState {
  /** The account whose settings are open. Unset when it leaves the workspace, which closes them. */
  chosenAccount?: Account;
  /** Also raised when the account has moved to another workspace, or is gone with all its posts. */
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

const flags = {
  updateSocialAccountImageLoading: UPDATE_SOCIAL_ACCOUNT_IMAGE,
  syncSocialAccountInfoLoading: SYNC_SOCIAL_ACCOUNT,
  syncSocialAccountPostsLoading: SYNC_SOCIAL_ACCOUNT_POSTS,
  autoSyncSocialAccountLoading: AUTO_SYNC,
  duplicateSocialAccountSettingsLoading: DUPLICATE_SOCIAL_ACCOUNT_SETTINGS,
  moveWorkspaceLoading: MOVE_WORKSPACE,
  deleteScheduledPostsLoading: DELETE_ALL_SCHEDULED_POSTS,
  getMembersForSocialAccountLoading: GET_MEMBERS_FOR_SOCIAL_ACCOUNT,
  putMembersForSocialAccountLoading: PUT_MEMBERS_FOR_SOCIAL_ACCOUNT,
  putPinterestDefaultBoardLoading: PUT_PINTEREST_DEFAULT_BOARD,
  putWordpressDefaultAdminLoading: PUT_WORDPRESS_DEFAULT_ADMIN,
  putFacebookDefaultLocationLoading: PUT_FACEBOOK_DEFAULT_LOCATION,
} as const;

const answeredWithAccount = [
  UPDATE_SOCIAL_ACCOUNT_IMAGE,
  SYNC_SOCIAL_ACCOUNT,
  SYNC_SOCIAL_ACCOUNT_POSTS,
  AUTO_SYNC,
  PUT_PINTEREST_DEFAULT_BOARD,
  PUT_WORDPRESS_DEFAULT_ADMIN,
  PUT_FACEBOOK_DEFAULT_LOCATION,
] as const;

type AnyOfThem = typeof syncSocialAccountInfo;

const isChosen = (state: SocialAccountSettingsState, id: Id | undefined) => sameId(state.chosenAccount?.id, id);

/** Without the flags, which belong to the account that was chosen before. */
const choosing = ({ deletedAllScheduledPosts }: SocialAccountSettingsState, chosenAccount?: Account) => ({
  deletedAllScheduledPosts,
  chosenAccount,
});

// A request may outlive its screen. Only those for the account that is open now count here.
export const socialAccountSettingsReducer = sliceReducer(initialState, on => {
  on.action<typeof setChosenAccount>(SET_CHOSEN_ACCOUNT, (state, { account }) =>
    account && isChosen(state, account.id)
      ? { ...state, chosenAccount: account }
      : choosing(state, account ?? undefined),
  );
  // A colleague may have changed it, or removed it.
  on.success<typeof getAccounts>(GET_ACCOUNTS, (state, { data }) => {
    const account = data.find(({ id }) => isChosen(state, id));
    return account ? { ...state, chosenAccount: account } : choosing(state);
  });
  on.workspaceLeft(state => choosing(state));

  for (const [flag, type] of Object.entries(flags)) {
    const mark = (state: SocialAccountSettingsState, accountId: Id, isRunning: boolean) => {
      if (isChosen(state, accountId)) Object.assign(state, { [flag]: isRunning });
    };
    on.request<AnyOfThem>(type, (state, _request, { accountId }) => mark(state, accountId, true));
    on.end<AnyOfThem>(type, (state, { accountId }) => mark(state, accountId, false));
  }

  on.success<AnyOfThem>(answeredWithAccount, (state, { data }) => {
    if (isChosen(state, data?.id)) state.chosenAccount = data;
  });

  // After a failure too: the posts may be gone all the same.
  on.end([DELETE_ALL_SCHEDULED_POSTS, MOVE_WORKSPACE, DELETE_ACCOUNT], state => {
    state.deletedAllScheduledPosts = true;
  });
  on.action(TOGGLE_FLAG_FOR_DELETE_SCHEDULE_POSTS, state => {
    state.deletedAllScheduledPosts = false;
  });

  on.success<typeof moveWorkspace>([MOVE_WORKSPACE, DELETE_ACCOUNT], (state, _answer, { accountId }) =>
    isChosen(state, accountId) ? choosing(state) : undefined,
  );
});
