import { useState } from 'react';
import { sendEmailForConfirmation } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { firstError, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { Id } from '@/foundation/records';
import { AppStrings } from '@/i18n';
import { Button, CheckboxWithText, EntryBox, FormScreen, usePressLock } from '@/kit';
import { Heading } from '../Heading';

interface Props {
  accountId: Id;
  /** The address that the network has given, if any. */
  knownEmail: string | undefined;
  onSaved: (email: string) => void;
}

/** After a social sign-in: asks for the address to which the code is sent. */
export function AddressForm({ accountId, knownEmail, onSaved }: Props) {
  const dispatch = useAppDispatch();
  const [typedEmail, setTypedEmail] = useState(knownEmail ?? '');
  const email = typedEmail.trim();
  const [marketingConsent, setMarketingConsent] = useState(true);

  const save = usePressLock(async () => {
    if (!email) return;
    const result = await dispatch(sendEmailForConfirmation(accountId, email, marketingConsent));
    if (succeeded(result)) onSaved(email);
    else showError(firstError(result));
  });

  return (
    <FormScreen
      footer={
        <>
          <CheckboxWithText
            text={AppStrings.AUTHENTICATION_AGREE_TO_RECEIVE_EMAILS}
            checked={marketingConsent}
            onPress={() => setMarketingConsent(!marketingConsent)}
          />
          <Button
            buttonType="secondary"
            title={AppStrings.PLACEHOLDERS_SAVE}
            isDisabled={!email}
            isLoading={save.isLocked}
            onPress={save.press}
          />
        </>
      }
    >
      <Heading
        icon="atSign"
        title={AppStrings.AUTHENTICATION_WHATS_YOUR_EMAIL}
        text={AppStrings.AUTHENTICATION_WE_WILL_SEND_CONFIRMATION_EMAIL}
      />
      <EntryBox
        value={typedEmail}
        onChangeText={setTypedEmail}
        placeholder={AppStrings.AUTHENTICATION_ENTER_YOUR_EMAIL_ADDRESS}
        keyboardType="email-address"
        autoComplete="email"
        onSubmit={save.press}
      />
    </FormScreen>
  );
}
