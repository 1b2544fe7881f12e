import { is, type Checked } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import type { Db, MemberRow, WorkspaceRow } from '../state/db';
import { demand, manages, withDefaults } from '../state/rights';
import { besideOwner, showMembers } from '../state/show';
import { addMember, addUser, sendMail, userByEmail } from '../state/users';

export const accountRights = {
  approval_needed: is.optional(is.flag),
  post_as_owner: is.optional(is.flag),
  post_approval: is.optional(is.flag),
  approval_needed_by: is.optional(is.list(is.oneOf(['admin', 'client']))),
};

const terms = {
  email: is.email,
  role: is.oneOf(['admin', 'editor', 'client']),
  accounts: is.list(is.record({ id: is.id, ...accountRights })),
  add_accounts: is.optional(is.flag),
  require_2fa: is.optional(is.flag),
  post_actions: is.optional(is.flag),
};

/** An option that is not sent is off: a new role must not inherit the options of the old one. */
function placeBy(workspace: WorkspaceRow, sent: Checked<typeof terms>) {
  const { role, add_accounts = false, require_2fa = false, post_actions = false } = sent;
  const given = sent.accounts.map(
    ({ id, ...rights }) => [find(workspace.accounts, id, 'Account').id, withDefaults(rights)] as const,
  );
  return { role, add_accounts, require_2fa, post_actions, access: new Map(given) };
}

export const findMember = (workspace: WorkspaceRow, userId: number | string): MemberRow =>
  besideOwner(workspace).find(({ user }) => String(user.id) === String(userId)) ?? refuse(404, 'Member not found.');

const invite = (db: Db, workspace: WorkspaceRow, { user }: MemberRow) =>
  sendMail(db, user.email, `You are invited to the workspace ${workspace.name}.`);

/** Only the owner makes, changes or removes an admin. */
const demandSayOver = (role: MemberRow['role'], caller: MemberRow) =>
  demand(role === 'admin' ? caller.role === 'owner' : manages(caller));

function userToInvite(db: Db, workspace: WorkspaceRow, email: string) {
  const user = userByEmail(db, email) ?? addUser(db, { name: email.replace(/@.*/, ''), email });
  if (workspace.members.some(other => other.user === user)) refuse(422, 'This person is already a member.');
  return user;
}

export const memberRoutes = [
  route.workspace('GET /api/v1/workspaces/:workspaceId/members', {}, ({ workspace }) => showMembers(workspace)),

  route.workspace(
    'POST /api/v1/workspaces/:workspaceId/members',
    { body: { member: is.record(terms) } },
    ({ db, workspace, member, body }) => {
      demandSayOver(body.member.role, member);
      const place = placeBy(workspace, body.member);
      const user = userToInvite(db, workspace, body.member.email);
      invite(db, workspace, addMember(workspace, user, place.role, { ...place, pending_invitation: true }));
      return showMembers(workspace);
    },
  ),

  route.workspace(
    'PUT /api/v1/workspaces/:workspaceId/members/:userId',
    { body: { member: is.record(terms) } },
    ({ db, workspace, member, params, body }) => {
      demandSayOver(body.member.role, member);
      const edited = findMember(workspace, params.userId);
      demandSayOver(edited.role, member);
      const place = placeBy(workspace, body.member);
      if (userByEmail(db, body.member.email) !== edited.user) {
        if (!edited.pending_invitation) refuse(422, 'Only the member can change their email address.');
        edited.user = userToInvite(db, workspace, body.member.email);
        invite(db, workspace, edited);
      }
      Object.assign(edited, place);
    },
  ),

  route.workspace('DELETE /api/v1/workspaces/:workspaceId/members/:userId', {}, ({ workspace, member, params }) => {
    const leaving = findMember(workspace, params.userId);
    if (leaving !== member) demandSayOver(leaving.role, member);
    workspace.members = workspace.members.filter(other => other !== leaving);
    if (leaving.user.workspace === workspace.id) leaving.user.workspace = null;
    return { member_id: leaving.user.id };
  }),

  route.workspace('PUT /api/v1/users/:userId/resend_invite', {}, ({ db, workspace, member, params }) => {
    demand(manages(member));
    const invited = findMember(workspace, params.userId);
    if (!invited.pending_invitation) refuse(422, 'The invitation has already been accepted.');
    invite(db, workspace, invited);
  }),
];
