import type { Members } from '@/core/records';
import { sliceReducer } from '@/core/store/sliceReducer';

export interface MembersState {
  members?: Members;
  getMembersLoading?: boolean;
  addMemberLoading?: boolean;
  editMemberLoading?: boolean;
  removeMemberLoading?: boolean;
  resendInvitationLoading?: boolean;
}

const initialState: MembersState = {};

export const membersReducer = sliceReducer(initialState);
