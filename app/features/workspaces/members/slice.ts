import type { editMember, getMembers, removeMember } from '@/core/actions/members';
import type { moveWorkspace, putMembersForSocialAccount } from '@/core/actions/socialAccountSettings';
import {
  ADD_MEMBER,
  DELETE_ACCOUNT,
  EDIT_MEMBER,
  GET_MEMBERS,
  MOVE_WORKSPACE,
  PUT_MEMBERS_FOR_SOCIAL_ACCOUNT,
  REMOVE_MEMBER,
  RESEND_INVITATION,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Id, MemberAccount, Members } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { memberAccount } from '@/foundation/rules/members';

interface MembersState {
  /** Always those of the current workspace. */
  members?: Members;
  getMembersLoading?: boolean;
  addMemberLoading?: boolean;
  editMemberLoading?: boolean;
  removeMemberLoading?: boolean;
  resendInvitationLoading?: boolean;
}

const initialState: MembersState = {};

const without = (accounts: readonly MemberAccount[], accountId: Id) =>
  accounts.filter(({ id }) => !sameId(id, accountId));

export const membersReducer = sliceReducer(initialState, on => {
  on.loading('getMembersLoading', GET_MEMBERS);
  on.loading('addMemberLoading', ADD_MEMBER);
  on.loading('editMemberLoading', EDIT_MEMBER);
  on.loading('removeMemberLoading', REMOVE_MEMBER);
  on.loading('resendInvitationLoading', RESEND_INVITATION);

  on.success<typeof getMembers>([GET_MEMBERS, ADD_MEMBER], (state, { data }) => {
    state.members = data;
  });
  on.success<typeof removeMember>(REMOVE_MEMBER, ({ members: record }, { data }) => {
    if (record) record.members = record.members.filter(({ user }) => !sameId(user.id, data?.member_id));
  });

  // The reload that follows these changes may fail, and the next form should open with what was saved.
  on.success<typeof editMember>(EDIT_MEMBER, ({ members: record }, _answer, { userId, member }) => {
    const edited = record?.members.find(({ user }) => sameId(user.id, userId));
    if (!edited) return;
    const { accounts, ...terms } = member;
    Object.assign(edited.user, terms);
    edited.accounts = [...accounts];
  });
  on.success<typeof putMembersForSocialAccount>(
    PUT_MEMBERS_FOR_SOCIAL_ACCOUNT,
    ({ members: record }, _answer, { account, members }) => {
      for (const member of record?.members ?? []) {
        const access = members.find(({ id }) => sameId(id, member.user.id));
        member.accounts = without(member.accounts, account.id);
        if (access) member.accounts.push(memberAccount(account, access));
      }
    },
  );
  on.success<typeof moveWorkspace>([DELETE_ACCOUNT, MOVE_WORKSPACE], ({ members: record }, _answer, { accountId }) => {
    for (const member of record?.members ?? []) member.accounts = without(member.accounts, accountId);
  });
  on.workspaceLeft(() => initialState);
});
