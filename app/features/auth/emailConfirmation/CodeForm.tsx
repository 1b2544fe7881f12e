import { useState } from 'react';
import { confirmEmail, resendCode } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { succeeded, wentThrough } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, EntryBox, FormScreen, Text, usePressLock } from '@/kit';
import { Heading } from '../Heading';
import { LinkLine } from '../LinkLine';
import { refusalText } from '../refusalText';

/** Takes the mailed code. The right one signs the user in. */
export function CodeForm({ email }: { email: string }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [code, setCode] = useState<string | null>(null);

  const verify = usePressLock(async () => {
    const result = await dispatch(confirmEmail(email, code));
    if (!succeeded(result)) showError(refusalText(result, AppStrings.AUTHENTICATION_INCORRECT_CODE));
  });

  async function resend() {
    const isSent = wentThrough(await dispatch(resendCode(email)), AppStrings.AUTHENTICATION_CODE_RESEND_ERROR);
    if (isSent) showSuccess(translate(AppStrings.AUTHENTICATION_CODE_RESEND));
  }

  return (
    <FormScreen
      footer={
        <>
          <LinkLine textKey={AppStrings.WELCOME_DIDNT_RECEIVE_CODE} links={{ resend }} />
          <Button
            buttonType="secondary"
            title={AppStrings.AUTHENTICATION_VERIFY_ACCOUNT}
            isLoading={verify.isLocked}
            onPress={verify.press}
          />
        </>
      }
    >
      <Heading icon="mail" text={AppStrings.AUTHENTICATION_WE_HAVE_SENT_CODE_TO_EMAIL}>
        <Text variant="h2" align="center">
          {email}
        </Text>
      </Heading>
      <EntryBox
        value={code}
        onChangeText={setCode}
        placeholder={AppStrings.AUTHENTICATION_PASTE_YOUR_CODE_HERE}
        autoComplete="one-time-code"
        onSubmit={verify.press}
      />
    </FormScreen>
  );
}
