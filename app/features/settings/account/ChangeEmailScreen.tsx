import { useState } from 'react';
import { cancelEmailChange, changeUserEmail, getUserProfile, reconfirmEmail } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, type RequestAction } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';
import { Icon } from '@/foundation/icons';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, ButtonRow, FormScreen, Text, TextInput } from '@/kit';

/** A new address is only asked for here. It holds once the user has followed the link in the service's mail. */
export function ChangeEmailScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const profile = useAppSelector(state => state.users.userProfile);
  const [typed, setTyped] = useState<string>();
  const isPending = profile?.pending_reconfirmation;
  const email = profile?.email ?? '';
  const address = isPending ? email : (typed ?? email);

  async function send(request: RequestAction, success: TextKey) {
    const result = await dispatch(request);
    if (failed(result)) showError(firstError(result));
    if (succeeded(result)) showSuccess(translate(success));
    return succeeded(result);
  }

  async function change(request: RequestAction, success: TextKey) {
    if (!(await send(request, success))) return;
    setTyped(undefined);
    void dispatch(getUserProfile());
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
      isDisabled={address === email}
      onPress={() => change(changeUserEmail(address), AppStrings.SETTINGS_A_CONFIRMATION_EMAIL_WAS_SENT)}
    />
  );

  return (
    <FormScreen footer={buttons}>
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
