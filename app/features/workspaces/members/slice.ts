import type { getMembers, removeMember } from '@/core/actions/members';
import { ADD_MEMBER, EDIT_MEMBER, GET_MEMBERS, REMOVE_MEMBER, RESEND_INVITATION } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Members } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';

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
  on.workspaceLeft(() => initialState);
});
