import type { Account, Id, MemberAccess, Network, Place } from '@/foundation/records';
import type { GrantedAccount } from '@/foundation/rules/members';
import {
  AUTO_SYNC,
  DELETE_ALL_SCHEDULED_POSTS,
  DUPLICATE_SOCIAL_ACCOUNT_SETTINGS,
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
  type RequestType,
} from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { picturePart, request, type RequestFor } from '../request';
import { localAction } from '../store/localAction';

/** Tells the reducers whose request it is: by the time its answer comes, another account's settings may be open. */
const requestFor = <Data = unknown>(accountId: Id, type: RequestType, record: RequestFor<Data>) =>
  request<Data, { accountId: Id }>(type, record, { accountId });

export const syncSocialAccountInfo = (provider: Network, accountId: Id) =>
  requestFor<Account>(accountId, SYNC_SOCIAL_ACCOUNT, {
    url: endpoints.syncSocialAccountInfo(provider, accountId),
    method: httpMethods.put,
    answer: 'record',
    data: { silent: false },
  });

/** Imports the posts that the account has published since `from`. */
export const syncSocialAccountPosts = (provider: Network, accountId: Id, from: Date | number | string) =>
  requestFor<Account>(accountId, SYNC_SOCIAL_ACCOUNT_POSTS, {
    url: endpoints.syncSocialAccountPosts(provider, accountId),
    method: httpMethods.put,
    answer: 'record',
    data: { date: new Date(from).toJSON() },
  });

export interface AutoSyncOption {
  key: 'auto_sync_posts' | 'sync_media' | 'sync_non_admin_posts';
  value: boolean;
}

export const autoSyncOptions = (accountId: Id, option: AutoSyncOption) =>
  requestFor<Account>(accountId, AUTO_SYNC, {
    url: endpoints.autoSyncSocialAccountOptions(accountId),
    method: httpMethods.put,
    answer: 'record',
    data: option,
  });

/** When only the name changes, `uri` is the address of the account's present picture. */
export const updateSocialAccountImage = (
  profile: { name: string; uri?: string | null },
  workspaceId: Id,
  accountId: Id,
) =>
  requestFor<Account>(accountId, UPDATE_SOCIAL_ACCOUNT_IMAGE, {
    url: endpoints.socialAccountImage(workspaceId, accountId),
    method: httpMethods.put,
    answer: 'record',
    form: { name: profile.name, picture: picturePart(profile) },
    // A name is saved after a pause, in which the user may have gone to another workspace.
    workspaceId,
  });

export const duplicateSocialAccountSettings = (workspaceId: Id, sourceAccountId: Id, targetAccountIds: readonly Id[]) =>
  requestFor(sourceAccountId, DUPLICATE_SOCIAL_ACCOUNT_SETTINGS, {
    url: endpoints.duplicateAccountSettings(workspaceId, sourceAccountId),
    method: httpMethods.post,
    data: { accounts: targetAccountIds },
    isRepeatable: true,
  });

export const moveWorkspace = (targetWorkspaceId: Id, accountId: Id) =>
  requestFor(accountId, MOVE_WORKSPACE, {
    url: endpoints.moveWorkspace(targetWorkspaceId, accountId),
    method: httpMethods.put,
    data: { account_id: accountId, workspace_id: targetWorkspaceId },
    isRepeatable: false,
  });

export const deleteScheduledPosts = (workspaceId: Id, accountId: Id) =>
  requestFor(accountId, DELETE_ALL_SCHEDULED_POSTS, {
    url: endpoints.deleteScheduled(workspaceId, accountId),
    method: httpMethods.delete,
  });

export const getMembersForSocialAccount = (workspaceId: Id, accountId: Id) =>
  requestFor<{ members: MemberAccess[] }>(accountId, GET_MEMBERS_FOR_SOCIAL_ACCOUNT, {
    url: endpoints.membersForSocialAccount(workspaceId, accountId),
    method: httpMethods.get,
    answer: 'record',
  });

/** The list replaces all of the account's members. */
export const putMembersForSocialAccount = (
  workspaceId: Id,
  account: GrantedAccount,
  members: readonly MemberAccess[],
) =>
  request<unknown, { accountId: Id; account: GrantedAccount; members: readonly MemberAccess[] }>(
    PUT_MEMBERS_FOR_SOCIAL_ACCOUNT,
    {
      url: endpoints.putMembers(workspaceId, account.id),
      method: httpMethods.put,
      data: { account: { id: account.id, members } },
    },
    { accountId: account.id, account, members },
  );

/** 0 and null stand for no default board. */
export const putPinterestDefaultBoard = (accountId: Id, boardId: Id | null) =>
  requestFor<Account>(accountId, PUT_PINTEREST_DEFAULT_BOARD, {
    url: endpoints.pinterestDefaultBoard(accountId),
    method: httpMethods.put,
    answer: 'record',
    data: { board_id: boardId },
  });

export const putWordpressDefaultAdmin = (provider: Network, accountId: Id, adminId: Id) =>
  requestFor<Account>(accountId, PUT_WORDPRESS_DEFAULT_ADMIN, {
    url: endpoints.wordpressDefaultAdmin(provider, accountId),
    method: httpMethods.put,
    answer: 'record',
    data: { admin_id: adminId },
  });

export const putFacebookDefaultLocation = (accountId: Id, location: Place | null) =>
  requestFor<Account>(accountId, PUT_FACEBOOK_DEFAULT_LOCATION, {
    url: endpoints.facebookDefaultLocation(accountId),
    method: httpMethods.put,
    answer: 'record',
    data: { location },
  });

export const setChosenAccount = (account: Account | null) => localAction(SET_CHOSEN_ACCOUNT, { account });

export const toggleFlagForDeleteScheduledPosts = () => localAction(TOGGLE_FLAG_FOR_DELETE_SCHEDULE_POSTS, {});
