import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deleteUserProfile } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import { FONT_BOLD, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, ButtonRow, Card, CheckboxWithText, LabelledInput, Radio, SectionHead, Text } from '@/kit';

const reasons = [
  AppStrings.SETTINGS_DELETE_ACCOUNT_OPTION_1,
  AppStrings.SETTINGS_DELETE_ACCOUNT_OPTION_2,
  AppStrings.SETTINGS_DELETE_ACCOUNT_OPTION_3,
  AppStrings.SETTINGS_DELETE_ACCOUNT_OPTION_4,
  AppStrings.SETTINGS_DELETE_ACCOUNT_OPTION_5,
  AppStrings.SETTINGS_DELETE_ACCOUNT_OPTION_6,
];

const consequences = [
  [AppStrings.SETTINGS_YOU_WORKSPACES_WILL_BE, AppStrings.SETTINGS_LOCKED_IMMEDIATELY],
  [AppStrings.SETTINGS_YOU_SOCIAL_ACCOUNTS_WILL_BE, AppStrings.SETTINGS_DISCONNECTED],
  [AppStrings.SETTINGS_YOU_SCHEDULED_POSTS_WILL, AppStrings.SETTINGS_NO_LONGER_BE_PUBLISHED],
  [AppStrings.SETTINGS_YOUR_DATA_WILL_BE, AppStrings.SETTINGS_PERMANENTLY_DELETED],
] as const;

interface Props {
  onCancel: () => void;
  /** After the service has deleted the account. */
  onContinue: () => void;
}

/** The content of the deletion pop-up: the warnings, and an optional question about why the user is leaving. */
export function DeleteAccountQuestionnaire({ onCancel, onContinue }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isDeleting = useAppSelector(state => state.users.deleteUserLoading);
  const [givesFeedback, setGivesFeedback] = useState(false);
  const [reason, setReason] = useState<TextKey>();
  const [details, setDetails] = useState('');
  const [confirmDelete, setConfirmDelete] = useState(false);
  const isComplete = confirmDelete && (!givesFeedback || (reason !== undefined && details !== ''));

  async function deleteAccount() {
    const result = await dispatch(deleteUserProfile('', reason ? translate(reason) : '', details));
    if (!wentThrough(result)) return;
    onContinue();
    if (result.payload.data?.message) showSuccess(result.payload.data.message);
  }

  return (
    <>
      {givesFeedback ? (
        <>
          <SectionHead small title={AppStrings.SETTINGS_SORRY_TO_SEE_YOU_GO} />
          <View role="radiogroup" aria-label={translate(AppStrings.SETTINGS_LEAVE_FEEDBACK)}>
            {reasons.map(text => (
              <Radio key={text} text={text} isChecked={text === reason} onPress={() => setReason(text)} />
            ))}
          </View>
          <LabelledInput
            title={AppStrings.SETTINGS_PLEASE_SPECIFY}
            placeholder={AppStrings.SETTINGS_DETAILED_FEEDBACK}
            value={details}
            onChangeText={setDetails}
          />
        </>
      ) : (
        <Warnings />
      )}
      <Card kind="quiet" style={styles.confirmation}>
        <CheckboxWithText
          text={AppStrings.SETTINGS_DELETE_MY_ACCOUNT}
          checked={confirmDelete}
          onPress={() => setConfirmDelete(!confirmDelete)}
        />
      </Card>
      {!givesFeedback && (
        <Button
          small
          title={AppStrings.SETTINGS_LEAVE_FEEDBACK}
          onPress={() => setGivesFeedback(true)}
          buttonStyle={styles.feedback}
        />
      )}
      <ButtonRow>
        <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} isDisabled={isDeleting} onPress={onCancel} />
        <Button
          buttonType="destructive"
          title={AppStrings.SETTINGS_CONFIRM_DELETION}
          isDisabled={!isComplete}
          isLoading={isDeleting}
          onPress={deleteAccount}
        />
      </ButtonRow>
    </>
  );
}

function Warnings() {
  const { translate } = useTranslation();
  const hasWorkspace = useAppSelector(state => Boolean(state.auth.workspaceId));
  return (
    <>
      <Text variant="h2">{translate(AppStrings.SETTINGS_ARE_YOU_SURE_YOU_WANT_TO_DELETE_ACCOUNT)}</Text>
      {hasWorkspace && (
        <>
          <Card kind="warning" style={styles.consequences}>
            {consequences.map(([subject, fate]) => (
              <Text key={subject}>
                {`${translate(subject)} `}
                <Text style={FONT_BOLD}>{translate(fate)}</Text>
              </Text>
            ))}
          </Card>
          <Text>{translate(AppStrings.SETTINGS_YOU_CAN_LOG_BACK_IN_TO_UNDO)}</Text>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  consequences: { gap: spacing.sm },
  confirmation: { paddingVertical: spacing.xs },
  feedback: { alignSelf: 'flex-start' },
});
