import { createSelector } from '@reduxjs/toolkit';
import type { Id } from '@/foundation/records';
import { accountFromId, isSelectedAccount } from '@/foundation/rules/accounts';
import {
  findSelectedWorkspace,
  findUserRoleInWorkspace,
  hasJoinedWorkspace,
  managesWorkspace,
  mayConnectAccounts,
} from '@/foundation/rules/members';
import type { RootState } from './store/types';

const accounts = (state: RootState) => state.accounts.accounts;
const posts = (state: RootState) => state.posts.posts;
const scheduledPosts = (state: RootState) => state.posts.scheduledPosts;
const predictions = (state: RootState) => state.posts.predictions;
const selectedAccounts = (state: RootState) => state.posts.selectedAccounts;
const competitors = (state: RootState) => state.analytics.homeCompetitors;
const competitorsPosts = (state: RootState) => state.analytics.homeCompetitorPosts;
const analyticsSelectedAccounts = (state: RootState) => state.analytics.selectedAccounts;

/** The page with each post joined to its account. */
export function getPosts<Owner extends { id: Id }, Entry extends { account_id?: Id }>(
  owners: readonly Owner[] | undefined,
  page: { posts?: readonly Entry[]; total?: number } | undefined,
) {
  return { ...page, posts: page?.posts?.map(post => ({ ...post, account: accountFromId(owners, post.account_id) })) };
}

type Marked<Entry> = Entry extends { accounts: readonly (infer Inner)[] }
  ? Omit<Entry, 'accounts'> & { accounts: (Inner & { selected: boolean })[] }
  : Entry & { selected: boolean };

/** The accounts with the chosen ones marked. An entry that holds accounts stands for a group, and gets no mark. */
export function getSelectedAccounts<Entry extends { id: Id; accounts?: readonly { id: Id }[] }>(
  entries: readonly Entry[] | undefined,
  chosen: readonly { id: Id }[] | undefined,
) {
  const mark = (account: { id: Id }) => ({ ...account, selected: isSelectedAccount(chosen, account.id) });
  const marked = entries?.map(entry =>
    entry.accounts ? { ...entry, accounts: entry.accounts.map(mark) } : mark(entry),
  );
  return marked as Marked<Entry>[] | undefined;
}

export const getPostsSelector = createSelector(accounts, posts, (owners, page) => getPosts(owners, page));
export const getScheduledPostsSelector = createSelector(accounts, scheduledPosts, (owners, page) =>
  getPosts(owners, page),
);
export const getPredictionSelector = createSelector(accounts, predictions, (owners, page) => getPosts(owners, page));
/** The competitors' posts on the home screen. */
export const getCompetitorsPostsSelector = createSelector(competitors, competitorsPosts, (owners, page) =>
  getPosts(owners, page),
);

export const getSelectedAccountsSelector = createSelector(accounts, selectedAccounts, (entries, chosen) =>
  getSelectedAccounts(entries, chosen),
);
export const getAnalyticsSelectedAccountsSelector = createSelector(
  accounts,
  analyticsSelectedAccounts,
  (entries, chosen) => getSelectedAccounts(entries, chosen),
);

/** Accounts that are on their way or could not be loaded are not lacking. */
export const lacksAccounts = ({ accounts: { accounts: held, getAccountsLoading, hasLoadFailed } }: RootState) =>
  held.length === 0 && !getAccountsLoading && !hasLoadFailed;

export const getCurrentWorkspace = (state: RootState) =>
  findSelectedWorkspace(state.workspaces.workspaces, state.auth.workspaceId);

/** The user owns the current workspace, or has accepted its invitation. */
export const isInvitedUser = (state: RootState) =>
  hasJoinedWorkspace(getCurrentWorkspace(state), state.users.userProfile?.id);

/** The user's role in the current workspace. */
export const getRole = ({ workspaces, auth, users }: RootState) =>
  findUserRoleInWorkspace(workspaces.workspaces, auth.workspaceId, users.userProfile?.id);

/** False until the workspace's members are loaded. */
export const isAdminOrOwner = (state: RootState) =>
  managesWorkspace(state.members.members, state.users.userProfile?.id);

/** Of the user, in the current workspace. False until its members are loaded. */
export const hasRightToConnect = (state: RootState) =>
  mayConnectAccounts(state.members.members, state.users.userProfile?.id);
