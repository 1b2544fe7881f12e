import type { Account, Id, MeasuredPost, Network, Post } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';

/** One of the workspace's posts, or an analysed or trending one. */
export type CommentedPost = (Post | MeasuredPost) & { account_id?: Id; account?: { id: Id; provider?: Network } };

/** For other people's posts, `account_type` names the network. */
export const networkOf = (post: CommentedPost, isOwnPost: boolean | undefined) =>
  isOwnPost ? post.account?.provider : (post.details?.provider ?? post.account_type);

export const accountsFor = (network: string | undefined, accounts: readonly Account[] = []) =>
  accounts.filter(({ provider, locked, permissions }) => provider === network && !locked && permissions?.can_access);

/** The first of the candidates that is an account of the workspace: a competitor's or a visitor's can't delete. */
export const firstOwnAccountId = (candidates: readonly (Id | undefined)[], accounts: readonly Account[] = []) =>
  candidates.map(candidate => accounts.find(({ id }) => sameId(id, candidate))?.id).find(id => id !== undefined);
