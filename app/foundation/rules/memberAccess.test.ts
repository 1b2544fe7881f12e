import type { AccountRights } from '../records';
import { selectedRoleOptions, shownAccountOptions, withRightToggled } from './memberAccess';

test.each<[AccountRights, AccountRights]>([
  [{}, { approval_needed: true, approval_needed_by: ['admin'] }],
  [{ approval_needed_by: ['client'] }, { approval_needed: true, approval_needed_by: ['admin', 'client'] }],
  [
    { approval_needed: true, approval_needed_by: ['client', 'admin'] },
    { approval_needed: false, approval_needed_by: ['client'] },
  ],
])('the admin joins and leaves the approvers of %j', (before, after) => {
  Object.freeze(before.approval_needed_by);
  expect(withRightToggled(Object.freeze(before), 'approval_needed')).toEqual(after);
});

test('another right leaves the approvers and unknown fields alone', () => {
  const access = { post_as_owner: true, approval_needed_by: ['admin' as const], seat: 4 };
  expect(withRightToggled(access, 'post_as_owner')).toEqual({ ...access, post_as_owner: false });
});

const both = [true, false];

test.each([
  [{ role: 'editor' }, 'twitter', 'twitter', { approval_needed: both, post_as_owner: both }],
  [{ role: 'editor' }, 'threads', 'threads', { approval_needed: both, post_as_owner: [false] }],
  [{ role: 'editor' }, 'pinterest', 'pin_business', { approval_needed: both, post_as_owner: [true] }],
  [{ role: 'client' }, 'twitter', 'twitter', { post_approval: both }],
  [{ role: 'client', post_actions: true }, 'twitter', 'twitter', { post_approval: both, post_as_owner: both }],
  [{ role: 'owner' }, 'twitter', 'twitter', {}],
] as const)('what %j is offered on %s', (member, provider, type, expected) => {
  const shown = shownAccountOptions(member.role, selectedRoleOptions(member), { provider, type });
  expect(Object.fromEntries(shown.map(({ key, options }) => [key, options.map(({ value }) => value)]))).toEqual(
    expected,
  );
});
