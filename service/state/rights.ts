import type { Account, AccountRights } from '@/foundation/records';

import { refuse } from '../http/reply';
import type { Db, MemberRow, PostRow, UserRow, WorkspaceRow } from './db';

/** An invitation gives no rights until it is accepted. */
export const memberOf = (workspace: WorkspaceRow, user: UserRow) =>
  workspace.members.find(member => member.user === user && !member.pending_invitation);

export const workspacesOf = (db: Db, user: UserRow) => db.workspaces.filter(workspace => memberOf(workspace, user));

export const requiresTwoFactor = (db: Db, user: UserRow) =>
  db.workspaces.some(workspace => memberOf(workspace, user)?.require_2fa);

export const manages = ({ role }: MemberRow) => role === 'owner' || role === 'admin';

export const mayPost = (member: MemberRow) => member.role !== 'client' || member.post_actions === true;

export const withDefaults = (rights: AccountRights): AccountRights => ({
  approval_needed: false,
  post_as_owner: true,
  post_approval: false,
  approval_needed_by: [],
  ...rights,
});

const reaches = (member: MemberRow, accountId: number) => member.role === 'owner' || member.access.has(accountId);

export const accountsOf = (workspace: WorkspaceRow, member: MemberRow) =>
  workspace.accounts.filter(({ id }) => reaches(member, id));

export const mayConfigure = (member: MemberRow, account: Account) =>
  manages(member) || account.added_by === member.user.id;

function sees(member: MemberRow, post: PostRow) {
  if (post.state === 'draft_private') return post.author === member.user;
  return post.account_id === undefined || reaches(member, post.account_id);
}

export const postsOf = (workspace: WorkspaceRow, member: MemberRow) =>
  workspace.posts.filter(post => sees(member, post));

export function mayChange(member: MemberRow, post: PostRow) {
  if (!mayPost(member)) return false;
  const clientsMay = member.role === 'client' && post.state !== 'draft_public';
  return manages(member) || post.author === member.user || clientsMay;
}

export function demand(allowed: boolean | undefined): asserts allowed {
  if (!allowed) refuse(403, 'You are not allowed to do this.');
}
