import type { AccountRights, Id, Member, Members, Network, Role, Workspace } from '../records';
import {
  filteredMembers,
  findSelectedWorkspace,
  findUserRoleInWorkspace,
  hasJoinedWorkspace,
  managesWorkspace,
  mayConnectAccounts,
  newMemberAccount,
} from './members';

const owner = { id: 1, name: 'Owner', email: 'owner@example.com' };
const users = [
  { id: 2, name: 'Admin', email: 'admin@example.com', role: 'admin' },
  { id: 3, name: 'Editor', email: 'editor@example.com', role: 'editor' },
  { id: 4, name: 'Invited', email: 'invited@example.com', role: 'client', pending_invitation: true },
] as const;
const workspace: Workspace = { id: 7, name: 'Studio', owner, members: [...users] };
const members: Members = { owner, members: users.map(user => ({ user, accounts: [] })) };

test.each<[Id | undefined, Role | undefined, boolean, boolean]>([
  [1, 'owner', true, true],
  ['2', 'admin', true, true],
  [3, 'editor', true, false],
  [4, 'client', false, false],
  [5, undefined, false, false],
  [undefined, undefined, false, false],
])('user %j is %s, has joined: %s, manages: %s', (userId, role, joined, manages) => {
  expect(findUserRoleInWorkspace([workspace], 7, userId)).toBe(role);
  expect(hasJoinedWorkspace(workspace, userId)).toBe(joined);
  expect(managesWorkspace(members, userId)).toBe(manages);
});

test.each([
  [1, true],
  [2, false],
  ['3', true],
  [undefined, false],
])('user %j may connect accounts: %s', (userId, may) => {
  const chosen = users.map(user => ({ user: { ...user, add_accounts: user.id === 3 }, accounts: [] }));
  expect(mayConnectAccounts({ owner, members: chosen }, userId)).toBe(may);
});

test('before anything is loaded, a missing user is not the missing owner', () => {
  expect(findUserRoleInWorkspace([], undefined, undefined)).toBeUndefined();
  expect(hasJoinedWorkspace(undefined, undefined)).toBe(false);
  expect(managesWorkspace(undefined, undefined)).toBe(false);
});

test('a workspace is found by the text that a sign-in header brings', () => {
  expect(findSelectedWorkspace([workspace], '7')).toBe(workspace);
  expect(findSelectedWorkspace([workspace], 8)).toBeUndefined();
});

test('members who are listed already are left out', () => {
  expect(filteredMembers(members.members, [{ id: 3 }])).toEqual([users[0], users[2]]);
});

describe('an account that is granted to a member', () => {
  const grant = (id: number, provider: Network, role: Role, others: Member[] = []) =>
    newMemberAccount({ id, name: 'Shop', provider, picture: 'shop.png', type: 'fb_page' }, role, others);
  const approver = (role: Role): Member => ({
    user: { ...users[0], role },
    accounts: [{ ...grant(10, 'facebook', role), post_approval: true }],
  });
  const usual: AccountRights = {
    approval_needed: false,
    post_approval: false,
    post_as_owner: true,
    approval_needed_by: [],
  };

  test.each<[string, Role, Network, number, Role, AccountRights]>([
    [
      'a client approves it',
      'admin',
      'facebook',
      10,
      'client',
      { approval_needed: true, approval_needed_by: ['client'] },
    ],
    ['a client approves it', 'editor', 'facebook', 10, 'client', { approval_needed_by: ['client'] }],
    ['a client approves it', 'client', 'facebook', 10, 'client', {}],
    ['a client approves another one', 'admin', 'facebook', 11, 'client', {}],
    ['a former client approved it', 'admin', 'facebook', 10, 'editor', {}],
    ['it is on Threads', 'editor', 'threads', 11, 'client', { post_as_owner: false }],
  ])('%s, for the role %s', (_case, role, provider, id, approverRole, rights) => {
    expect(grant(id, provider, role, [approver(approverRole)])).toEqual({
      id,
      name: 'Shop',
      provider,
      details: { picture: 'shop.png', type: 'fb_page' },
      ...usual,
      ...rights,
    });
  });
});
