import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Member } from '@/foundation/records';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings } from '@/i18n';
import { ActionItem, ActionSheet, type useOverlay } from '@/kit';
import { askAndLeaveWorkspace, askAndRemoveMember, inviteAgain } from './actions';
import { findCurrentMember, rightsOver } from './rights';

export function MemberActionSheet({ sheet }: { sheet: ReturnType<typeof useOverlay<Member>> }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const record = useAppSelector(state => state.members.members);
  const userId = useAppSelector(state => state.users.userProfile?.id);

  const member = sheet.value;
  if (!member) return null;
  const { user } = member;
  const { canEditAndRemove, canResend, canCopyEmail, canLeave } = rightsOver(user, findCurrentMember(record, userId));

  const afterClosing = (action: () => unknown) => () => sheet.close().then(action);

  const edit = () =>
    navigation.navigate('AddMemberNavigation', {
      screen: 'AddMemberScreen',
      params: { editMode: true, memberToBeEdited: member },
    });

  // It doesn't wait for the sheet: a browser lets only the press itself write to the clipboard.
  const copyEmail = async () => {
    sheet.hide();
    await copyWithBanner(user.email, AppStrings.MEMBERS_EMAIL_COPIED);
  };

  const leave = async () => {
    if ((await dispatch(askAndLeaveWorkspace(user.id))) && navigation.isFocused()) navigation.goBack();
  };

  return (
    <ActionSheet {...sheet.props} title={user.name || user.email}>
      {canEditAndRemove && (
        <ActionItem title={AppStrings.MEMBERS_EDIT_MEMBER} icon="pencil" onPress={afterClosing(edit)} />
      )}
      {canResend && (
        <ActionItem
          title={AppStrings.MEMBERS_RESEND_INVITATION}
          icon="send"
          onPress={afterClosing(() => dispatch(inviteAgain(user.id)))}
        />
      )}
      <ActionItem title={AppStrings.MEMBERS_COPY_EMAIL} icon="copy" disabled={!canCopyEmail} onPress={copyEmail} />
      {canEditAndRemove && (
        <ActionItem
          title={AppStrings.MEMBERS_REMOVE_MEMBER}
          icon="trash"
          destructive
          onPress={afterClosing(() => dispatch(askAndRemoveMember(user.id)))}
        />
      )}
      {canLeave && (
        <ActionItem
          title={AppStrings.MEMBERS_LEAVE_WORKSPACE}
          icon="logOut"
          destructive
          onPress={afterClosing(leave)}
        />
      )}
    </ActionSheet>
  );
}
