import { useState } from 'react';
import { addMember, editMember, loadMembers } from '@/core/actions/members';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, wentThrough } from '@/core/request';
import type { Account, Id, Member, MemberAccount, MemberRights, Role } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { selectedRoleOptions, withRightToggled, type AccountRight } from '@/foundation/rules/memberAccess';
import { newMemberAccount } from '@/foundation/rules/members';
import { validationPatterns } from '@/foundation/rules/validationPatterns';
import { roleOptions } from '@/foundation/tables/roles';

/** What is entered about a new member or the `edited` one. Nothing of it reaches the store but through `submit`. */
export function useMemberForm(workspaceId: Id | undefined, edited: Member | undefined) {
  const dispatch = useAppDispatch();
  const record = useAppSelector(state => state.members.members);
  const [typedEmail, setEmail] = useState(edited?.user.email ?? '');
  const [selectedRole, setSelectedRole] = useState(edited?.user.role);
  const [selectedOptions, setSelectedOptions] = useState(() => (edited ? selectedRoleOptions(edited.user) : []));
  const [accounts, setAccounts] = useState(edited?.accounts ?? []);

  const email = typedEmail.trim();
  // The service has taken the stored address, whatever the pattern thinks of it.
  const isEmailValid = email === edited?.user.email || validationPatterns.email.test(email);

  /** Shows a refusal, and tells whether the member is saved. */
  async function submit() {
    if (!workspaceId || !selectedRole) return false;
    const fields = { email, role: selectedRole, accounts };
    const optionsOff = roleOptions[selectedRole].map(({ key }) => key).filter(key => !selectedOptions.includes(key));

    const result = await (edited
      ? dispatch(editMember(workspaceId, edited.user.id, fields, selectedOptions, optionsOff))
      : dispatch(addMember(workspaceId, fields, selectedOptions)));
    // Only an invitation is answered with the members, and one that has failed may have gone through all the same.
    if (edited || failed(result)) void dispatch(loadMembers(true));
    return wentThrough(result);
  }

  return {
    typedEmail,
    isEmailValid,
    selectedRole,
    selectedOptions,
    accounts,
    setEmail,
    submit,
    onSelectRole: (role: Role) => {
      if (role === selectedRole) return;
      setSelectedRole(role);
      setSelectedOptions([]);
    },
    onOptionToggle: (key: keyof MemberRights) =>
      setSelectedOptions(keys => (keys.includes(key) ? keys.filter(other => other !== key) : [...keys, key])),
    onAccountSelect: (account: Account) => {
      if (selectedRole) setAccounts([...accounts, newMemberAccount(account, selectedRole, record?.members ?? [])]);
    },
    onAccountChange: ({ id }: MemberAccount, key: AccountRight) =>
      setAccounts(list => list.map(access => (sameId(access.id, id) ? withRightToggled(access, key) : access))),
    onRemoveAccount: ({ id }: MemberAccount) => setAccounts(list => list.filter(access => !sameId(access.id, id))),
  };
}
