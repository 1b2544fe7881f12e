import { useState } from 'react';
import { cancelEmailChange, changeUserEmail, getUserProfile, reconfirmEmail } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough, type RequestAction } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import { Icon } from '@/foundation/icons';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, ButtonRow, DoubleTapShield, FormScreen, Text, TextInput } from '@/kit';

/** Only requests the new address, which takes effect once the user has followed the link in the service's mail. */
export function ChangeEmailScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const profile = useAppSelector(state => state.users.userProfile);
  const [typed, setTyped] = useState<string>();
  const isPending = profile?.pending_reconfirmation;
  const email = profile?.email ?? '';
  const address = isPending ? email : (typed ?? email);
  const newEmail = address.trim();

  async function send(request: RequestAction, success: TextKey) {
    const isDone = wentThrough(await dispatch(request));
    if (isDone) showSuccess(translate(success));
    return isDone;
  }

  async function change(request: RequestAction, success: TextKey) {
    const isDone = await send(request, success);
    if (isDone) setTyped(undefined);
    // After a failure too: the change may have gone through all the same.
    void dispatch(getUserProfile(!isDone));
  }

  const buttons = isPending ? (
    <ButtonRow>
      <Button
        buttonType="cancel"
        title={AppStrings.PLACEHOLDERS_CANCEL}
        onPress={() => change(cancelEmailChange(), AppStrings.SETTINGS_CANCEL_EMAIL_CHANGE_REQUEST)}
      />
      <Button
        title={AppStrings.SETTINGS_RESEND}
        onPress={() => send(reconfirmEmail(), AppStrings.SETTINGS_NEW_EMAIL_RESENT_TO_CURRENT_EMAIL)}
      />
    </ButtonRow>
  ) : (
    <Button
      title={AppStrings.PLACEHOLDERS_SAVE}
      isDisabled={newEmail === email}
      onPress={() => change(changeUserEmail(newEmail), AppStrings.SETTINGS_A_CONFIRMATION_EMAIL_WAS_SENT)}
    />
  );

  return (
    <FormScreen
      footer={
        <>
          {buttons}
          <DoubleTapShield key={String(isPending)} />
        </>
      }
    >
      <TextInput
        title={AppStrings.SETTINGS_CURRENT_EMAIL}
        value={address}
        onChangeText={setTyped}
        editable={!isPending}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        right={!isPending && <Icon name="pencil" size={20} color="link" />}
      />
      {isPending && (
        <>
          <TextInput
            title={AppStrings.SETTINGS_UNCONFIRMED_NEW_EMAIL}
            value={profile.unconfirmed_email}
            editable={false}
          />
          <Text color="textMuted">{translate(AppStrings.SETTINGS_UNCONFIRMED_NEW_EMAIL_DESCRIPTION)}</Text>
        </>
      )}
    </FormScreen>
  );
}
