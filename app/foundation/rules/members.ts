import type {
  Account,
  AccountRights,
  Id,
  Member,
  MemberAccount,
  Members,
  MemberUser,
  Role,
  Workspace,
} from '../records';
import { memberAccountOptions } from '../tables/memberAccountOptions';
import { sameId } from './ids';

type MaybeId = Id | null | undefined;

export const findSelectedWorkspace = (workspaces: readonly Workspace[] | undefined, workspaceId: MaybeId) =>
  workspaces?.find(({ id }) => sameId(id, workspaceId));

export function findUserRoleInWorkspace(
  workspaces: readonly Workspace[] | undefined,
  workspaceId: MaybeId,
  userId: MaybeId,
): Role | undefined {
  const workspace = findSelectedWorkspace(workspaces, workspaceId);
  if (sameId(workspace?.owner?.id, userId)) return 'owner';
  return workspace?.members?.find(({ id }) => sameId(id, userId))?.role;
}

/** The owner, or a member who has accepted the invitation. */
export function hasJoinedWorkspace(workspace: Workspace | undefined, userId: MaybeId): boolean {
  if (sameId(workspace?.owner?.id, userId)) return true;
  return workspace?.members?.some(member => sameId(member.id, userId) && !member.pending_invitation) ?? false;
}

/** The owner, or an admin. */
export function managesWorkspace(members: Members | null | undefined, userId: MaybeId): boolean {
  if (sameId(members?.owner?.id, userId)) return true;
  return members?.members.some(({ user }) => sameId(user.id, userId) && user.role === 'admin') ?? false;
}

/** The owner, or a member who was given that right. */
export function mayConnectAccounts(members: Members | null | undefined, userId: MaybeId): boolean {
  if (sameId(members?.owner?.id, userId)) return true;
  return members?.members.some(({ user }) => sameId(user.id, userId) && user.add_accounts) ?? false;
}

/** The members who are not among `users`. */
export function filteredMembers(
  members: readonly Member[] | undefined,
  users: readonly { id: Id }[],
): MemberUser[] | undefined {
  return members?.map(({ user }) => user).filter(user => !users.some(({ id }) => id === user.id));
}

/** What a member of this role may do with an account at first. `members` are those of the workspace. */
export function startingRights(account: Pick<Account, 'id' | 'provider'>, role: Role, members: readonly Member[]) {
  const clientApproves = members.some(
    ({ user, accounts }) =>
      user.role === 'client' && accounts.some(({ id, post_approval }) => sameId(id, account.id) && post_approval),
  );
  const rights: AccountRights = {};

  // The other roles' settings are there too, in case the role is changed before saving.
  for (const option of Object.values(memberAccountOptions).flat()) {
    if (option.key === 'approval_needed_by') rights[option.key] = [];
    else rights[option.key] = option.defaultValue;
  }
  for (const option of memberAccountOptions[role] ?? []) {
    if (option.key === 'approval_needed_by') rights[option.key] = role !== 'client' && clientApproves ? ['client'] : [];
    else if (option.defaultValueIfClientNeedsApproval) rights[option.key] = clientApproves;
    else if (option.oppositeDefaultValueForProvider?.includes(account.provider))
      rights[option.key] = !option.defaultValue;
    else rights[option.key] = option.defaultValue;
  }
  return rights;
}

export type GrantedAccount = Pick<Account, 'id' | 'name' | 'provider' | 'picture' | 'type'>;

/** An account in the record of a member who has these rights on it. */
export const memberAccount = (account: GrantedAccount, rights: AccountRights): MemberAccount => ({
  id: account.id,
  name: account.name,
  provider: account.provider,
  details: { picture: account.picture, type: account.type },
  approval_needed: rights.approval_needed,
  post_as_owner: rights.post_as_owner,
  post_approval: rights.post_approval,
  approval_needed_by: rights.approval_needed_by,
});

/** An account as it is first granted to a member of this role. `members` are those of the workspace. */
export const newMemberAccount = (account: GrantedAccount, role: Role, members: readonly Member[]): MemberAccount =>
  memberAccount(account, startingRights(account, role, members));
