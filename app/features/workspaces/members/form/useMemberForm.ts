import { useRef, useState } from 'react';
import { addMember, editMember, getMembers, loadMembers, type MemberFields } from '@/core/actions/members';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, isUnanswered, wentThrough } from '@/core/request';
import type { Account, Id, Member, MemberAccount, MemberRights, Role } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { selectedRoleOptions, withRightToggled, type AccountRight } from '@/foundation/rules/memberAccess';
import { newMemberAccount } from '@/foundation/rules/members';
import { onLatest } from '@/foundation/rules/onLatest';
import { validationPatterns } from '@/foundation/rules/validationPatterns';
import { roleOptions } from '@/foundation/tables/roles';

interface Entered extends MemberFields {
  options: readonly (keyof MemberRights)[];
}

const enteredFor = ({ user, accounts }: Member): Entered => ({
  email: user.email,
  role: user.role,
  options: selectedRoleOptions(user),
  accounts,
});

/** What is entered about a new member or the `edited` one. It reaches the store only through `submit`. */
export function useMemberForm(workspaceId: Id | undefined, edited: Member | undefined) {
  const dispatch = useAppDispatch();
  const record = useAppSelector(state => state.members.members);
  const [typedEmail, setEmail] = useState(edited?.user.email ?? '');
  const [selectedRole, setSelectedRole] = useState(edited?.user.role);
  const [selectedOptions, setSelectedOptions] = useState(() => (edited ? selectedRoleOptions(edited.user) : []));
  const [accounts, setAccounts] = useState(edited?.accounts ?? []);
  const isUnsure = useRef(false);

  const email = typedEmail.trim();
  // The service has taken the stored address, whatever the pattern thinks of it.
  const isEmailValid = email === edited?.user.email || validationPatterns.email.test(email);

  /** Shows a refusal, and tells whether the member is saved. */
  async function submit() {
    if (!workspaceId || !selectedRole) return false;
    const entered = { email, role: selectedRole, options: selectedOptions, accounts };
    if (!edited) {
      const result = await dispatch(addMember(workspaceId, entered, selectedOptions));
      // The invitation may have gone out all the same.
      if (failed(result)) void dispatch(loadMembers(true));
      return wentThrough(result);
    }

    const present = await dispatch(getMembers(workspaceId, true));
    if (!wentThrough(present)) return false;
    const latest = present.payload.data.members.find(({ user }) => sameId(user.id, edited.user.id)) ?? edited;
    const merged = isUnsure.current ? entered : onLatest(enteredFor(edited), entered, enteredFor(latest));
    const { options, ...fields } = merged;
    const offered = roleOptions[fields.role].map(({ key }) => key);
    const [on, off] = [true, false].map(isOn => offered.filter(key => options.includes(key) === isOn));
    const result = await dispatch(editMember(workspaceId, edited.user.id, fields, on, off));
    // The service may have it. Sent as a whole next time, the form can also take a change back.
    isUnsure.current = failed(result) && isUnanswered(result.payload);
    void dispatch(loadMembers(true));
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
