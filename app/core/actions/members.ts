import type { Id, MemberAccount, MemberRights, Members, Role } from '@/foundation/records';
import { ADD_MEMBER, EDIT_MEMBER, GET_MEMBERS, REMOVE_MEMBER, RESEND_INVITATION } from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { request, type Result } from '../request';
import type { AppThunk } from '../store/types';

type Options = readonly (keyof MemberRights)[];

export interface MemberFields {
  email: string;
  role: Role;
  accounts: readonly MemberAccount[];
}

const allSetTo = (value: boolean, options: Options) => Object.fromEntries(options.map(option => [option, value]));

const memberBody = ({ email, role, accounts }: MemberFields, on: Options = [], off: Options = []) => ({
  member: { email, role, accounts, ...allSetTo(true, on), ...allSetTo(false, off) },
});

export const getMembers = (workspaceId: Id, isInitial = false) =>
  request<Members>(GET_MEMBERS, {
    url: endpoints.members(workspaceId),
    method: httpMethods.get,
    outdatedBy: [endpoints.workspaces],
    answer: 'record',
    isInitial,
    sharesNewest: true,
  });

/** Of the workspace that is current now: an id kept across an `await` may be that of the previous one. */
export const loadMembers =
  (isInitial = false): AppThunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const { workspaceId } = getState().auth;
    return workspaceId ? dispatch(getMembers(workspaceId, isInitial)) : undefined;
  };

export const addMember = (workspaceId: Id, member: MemberFields, optionsOn?: Options) =>
  request<Members>(ADD_MEMBER, {
    url: endpoints.members(workspaceId),
    method: httpMethods.post,
    answer: 'record',
    data: memberBody(member, optionsOn),
  });

export const editMember = (
  workspaceId: Id,
  userId: Id,
  member: MemberFields,
  optionsOn?: Options,
  optionsOff?: Options,
) => {
  const data = memberBody(member, optionsOn, optionsOff);
  return request<unknown, { userId: Id } & typeof data>(
    EDIT_MEMBER,
    { url: endpoints.members(workspaceId, userId), method: httpMethods.put, data },
    { userId, ...data },
  );
};

/** With the user's own id: leaves the workspace. */
export const removeMember = (workspaceId: Id, userId: Id) =>
  request<{ member_id: number } | undefined>(REMOVE_MEMBER, {
    url: endpoints.members(workspaceId, userId),
    method: httpMethods.delete,
  });

export const resendInvitation = (userId: Id) =>
  request(RESEND_INVITATION, { url: endpoints.resendInvitation(userId), method: httpMethods.put });
