import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, FormScreen, ScreenLoading, TextInput, useHeaderTitle, type RouteProps } from '@/kit';
import { findCurrentMember } from '../rights';
import { MemberAddSocialAccount } from './MemberAddSocialAccount';
import { MemberRoleOptions } from './MemberRoleOptions';
import { MemberRoleSelection } from './MemberRoleSelection';
import { MemberSocialAccount } from './MemberSocialAccount';
import { useMemberForm } from './useMemberForm';

/** Invites a member, or edits the one that the route names. */
export function AddMemberScreen({ navigation, route }: RouteProps<'AddMemberScreen'>) {
  const { translate } = useTranslation();
  const isFocused = useIsFocused();
  const currentUserRole = useAppSelector(
    ({ members, users }) => findCurrentMember(members.members, users.userProfile?.id)?.role,
  );
  const isSending = useAppSelector(({ members }) => members.addMemberLoading || members.editMemberLoading);
  const edited = route.params?.memberToBeEdited;
  const { workspaceId, isCurrent } = useFormWorkspace({ isNew: !edited });
  const isEntering = useAppSelector(state => state.workspaces.enteringId !== undefined);
  const form = useMemberForm(workspaceId, edited);
  const { selectedRole, selectedOptions } = form;

  useHeaderTitle(translate(edited ? AppStrings.MEMBERS_EDIT_MEMBER : AppStrings.MEMBERS_ADD_MEMBER_HEADER));

  // A push message can switch the workspace under the form, whose member and accounts are the old one's.
  const hasSwitched = !isCurrent && !isEntering;
  const [isSaved, setIsSaved] = useState(false);
  useEffect(() => {
    if ((isSaved || hasSwitched) && isFocused) navigation.goBack();
  }, [isSaved, hasSwitched, isFocused, navigation]);

  // The form is closing, or it was opened during a switch and waits for the chosen workspace, whose accounts it offers.
  if (!isCurrent) return <ScreenLoading />;

  const buttons = (
    <CancelAndSave
      saveTitle={edited ? AppStrings.PLACEHOLDERS_SAVE : AppStrings.MEMBERS_INVITE}
      canSave={selectedRole !== undefined && form.isEmailValid}
      isLoading={isSending || isSaved}
      onSave={() => form.submit().then(setIsSaved)}
      onCancel={navigation.goBack}
    />
  );

  return (
    <FormScreen footer={buttons}>
      <TextInput
        title={AppStrings.MEMBERS_EMAIL}
        value={form.typedEmail}
        onChangeText={form.setEmail}
        isInputValid={form.isEmailValid}
        errorMessage={translate(AppStrings.SETTINGS_WRONG_EMAIL)}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
      />
      <MemberRoleSelection
        currentUserRole={currentUserRole}
        selectedRole={selectedRole}
        onSelectRole={form.onSelectRole}
      />
      {selectedRole && (
        <>
          <MemberRoleOptions role={selectedRole} selectedOptions={selectedOptions} onToggle={form.onOptionToggle} />
          <MemberAddSocialAccount selectedAccounts={form.accounts} onAccountSelect={form.onAccountSelect} />
          {form.accounts.map(account => (
            <MemberSocialAccount
              key={account.id}
              account={account}
              selectedRole={selectedRole}
              selectedOptions={selectedOptions}
              onAccountChange={form.onAccountChange}
              onRemoveAccount={form.onRemoveAccount}
            />
          ))}
        </>
      )}
    </FormScreen>
  );
}
