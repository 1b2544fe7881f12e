// Rows as the app gets them.
import type {
  Account,
  LibraryMedia,
  MemberUser,
  Members,
  Person,
  Post,
  UserProfile,
  Workspace,
} from '@/foundation/records';

import type { Db, MediaRow, MemberRow, PostRow, UserRow, WorkspaceRow } from './db';
import { accountsOf, mayPost, memberOf, requiresTwoFactor } from './rights';

export const showPerson = ({ id, name, picture }: UserRow): Person => ({ id, name, picture });

export function showProfile(db: Db, user: UserRow): UserProfile {
  const { email, workspace, persona, referred_by, open_ai_key, unconfirmed_email, unread_notifications } = user;
  const current = db.workspaces.find(({ id }) => id === workspace);
  const member = current && memberOf(current, user);
  return {
    ...showPerson(user),
    email,
    workspace,
    persona,
    referred_by,
    open_ai_key,
    unconfirmed_email,
    unread_notifications,
    settings: user.settings,
    pending_reconfirmation: unconfirmed_email !== undefined,
    post_actions: !member || mayPost(member),
    has_2fa: user.twoFactor !== undefined,
    require_2fa: requiresTwoFactor(db, user),
  };
}

export const besideOwner = ({ members }: WorkspaceRow) => members.filter(({ role }) => role !== 'owner');

export const showWorkspace = (workspace: WorkspaceRow): Workspace => ({
  id: workspace.id,
  name: workspace.name,
  picture: workspace.picture,
  industry: workspace.industry,
  owner: showPerson(workspace.owner),
  members: besideOwner(workspace).map(({ user, role, pending_invitation }) => ({
    ...showPerson(user),
    role,
    pending_invitation,
  })),
});

export const showMemberUser = ({ user, ...member }: MemberRow): MemberUser => ({
  id: user.id,
  name: member.pending_invitation ? undefined : user.name,
  email: user.email,
  picture: member.pending_invitation ? undefined : user.picture,
  role: member.role,
  pending_invitation: member.pending_invitation,
  add_accounts: member.add_accounts ?? false,
  require_2fa: member.require_2fa ?? false,
  post_actions: member.post_actions ?? false,
});

export const showMembers = (workspace: WorkspaceRow): Members => ({
  owner: { ...showPerson(workspace.owner), email: workspace.owner.email },
  members: besideOwner(workspace).map(member => ({
    user: showMemberUser(member),
    accounts: accountsOf(workspace, member).map(({ id, name, provider, picture, type }) => ({
      id,
      name,
      provider,
      details: { picture, type },
      ...member.access.get(id),
    })),
  })),
});

export function showAccount(account: Account, member: MemberRow): Account {
  const { approval_needed = false, post_approval = false } = member.access.get(account.id) ?? {};
  return { ...account, permissions: { ...account.permissions, approval_needed }, post_approval };
}

export const showMedia = ({ inLibrary: _inLibrary, source: _source, ...media }: MediaRow): LibraryMedia => media;

export const showPost = ({ author, notes: _notes, ...post }: PostRow): Post => ({ ...post, user: showPerson(author) });
