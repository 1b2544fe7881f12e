import type { Account, AccountRights, MemberRights, Role } from '../records';
import { memberAccountOptions, type ShownAccountOption } from '../tables/memberAccountOptions';
import { roleOptions } from '../tables/roles';

export type AccountRight = ShownAccountOption['key'];

/** A copy in which the right has its other value. */
export function withRightToggled<Access extends AccountRights>(access: Access, key: AccountRight): Access {
  const toggled = { ...access, [key]: !access[key] };
  if (key !== 'approval_needed') return toggled;

  const approvers = access.approval_needed_by ?? [];
  return {
    ...toggled,
    approval_needed_by: approvers.includes('admin')
      ? approvers.filter(approver => approver !== 'admin')
      : ['admin', ...approvers],
  };
}

/** The rights that are switched on for a member, of those that the role has. A role that we don't know has none. */
export const selectedRoleOptions = (member: MemberRights & { role: Role }) =>
  (roleOptions[member.role] ?? []).map(({ key }) => key).filter(key => member[key]);

/** The settings that a member has on an account, each with the choices that the account's network allows. */
export function shownAccountOptions(
  role: Role,
  selectedOptions: readonly (keyof MemberRights)[],
  { provider, type }: Pick<Account, 'provider'> & Partial<Pick<Account, 'type'>>,
): ShownAccountOption[] {
  return (memberAccountOptions[role] ?? [])
    .filter(option => option.title !== null)
    .filter(({ visibleDependingOnOptionKey: needed }) => !needed || selectedOptions.includes(needed))
    .map(option => ({
      ...option,
      options: option.options.filter(
        choice => !choice.hideForProvider?.includes(provider) && !(type && choice.hideForType?.includes(type)),
      ),
    }));
}
