import { useRef, useState } from 'react';
import { confirmEmail, resendCode } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { isUncertain, succeeded, type Result } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';
import { alert } from '@/foundation/dialogs';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, DoubleTapShield, EntryBox, FormScreen, Text, usePressLock } from '@/kit';
import { Heading } from '../Heading';
import { LinkLine } from '../LinkLine';
import { isRefused, refusalText } from '../refusalText';

/** Takes the mailed code. The right one signs the user in. */
export function CodeForm({ email, onSignIn }: { email: string; onSignIn: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [code, setCode] = useState<string | null>(null);

  /** A try got no answer. If it did confirm the address, the service now refuses the code and sends no other. */
  const mayBeConfirmed = useRef(false);

  async function explain(result: Result, text: string) {
    if (!mayBeConfirmed.current || !isRefused(result)) return showError(text);
    const answer = await alert(
      translate(AppStrings.AUTHENTICATION_MAY_BE_CONFIRMED),
      translate(AppStrings.AUTHENTICATION_MAY_BE_CONFIRMED_DESCRIPTION),
      [
        { text: translate(AppStrings.APP_TRY_AGAIN), style: 'cancel' },
        { text: translate(AppStrings.NAVIGATION_SIGN_IN) },
      ],
    );
    if (answer === 1) onSignIn();
  }

  const verify = usePressLock(async () => {
    const result = await dispatch(confirmEmail(email, code));
    if (isUncertain(result)) mayBeConfirmed.current = true;
    if (!succeeded(result)) await explain(result, refusalText(result, AppStrings.AUTHENTICATION_INCORRECT_CODE));
  });

  async function resend() {
    const result = await dispatch(resendCode(email));
    if (!succeeded(result)) return explain(result, translate(AppStrings.AUTHENTICATION_CODE_RESEND_ERROR));
    mayBeConfirmed.current = false;
    showSuccess(translate(AppStrings.AUTHENTICATION_CODE_RESEND));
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
          {/* The previous form had its "Save" here. */}
          <DoubleTapShield />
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
