import type { Id, Members, MemberUser, Role } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { roles } from '@/foundation/tables/roles';

/** The signed-in user as the workspace knows them. */
interface CurrentMember {
  id: number;
  role: Role;
}

export function findCurrentMember(record: Members | undefined, userId: Id | undefined): CurrentMember | undefined {
  if (record && sameId(record.owner?.id, userId)) return { id: record.owner.id, role: roles.owner };
  return record?.members.find(({ user }) => sameId(user.id, userId))?.user;
}

export function assignableRoles(ownRole: Role | undefined): Role[] {
  if (ownRole === roles.owner) return [roles.admin, roles.editor, roles.client];
  return ownRole === roles.admin ? [roles.editor, roles.client] : [roles.client];
}

/** What the signed-in user may do about one member. */
export function rightsOver(member: MemberUser, currentMember: CurrentMember | undefined) {
  const isSelf = sameId(member.id, currentMember?.id);
  const manages = currentMember?.role === roles.owner || currentMember?.role === roles.admin;
  return {
    canEditAndRemove: manages && !isSelf && assignableRoles(currentMember.role).includes(member.role),
    canResend: manages && Boolean(member.pending_invitation),
    canCopyEmail: manages,
    canLeave: isSelf,
  };
}
