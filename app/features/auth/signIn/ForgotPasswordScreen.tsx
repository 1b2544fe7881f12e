import { useState } from 'react';
import { AppStrings } from '@/i18n';
import { Button, FormScreen, type RouteProps } from '@/kit';
import { Heading } from '../Heading';
import { EmailField } from './EmailField';

/** It sends nothing, and no screen opens it: a password is reset on the web page that the sign-in screen links to. */
export function ForgotPasswordScreen({ navigation }: RouteProps<'ForgotPasswordScreen'>) {
  const [email, setEmail] = useState('');
  const [isValid, setIsValid] = useState(false);

  return (
    <FormScreen>
      <Heading icon="keyRound" title={AppStrings.AUTHENTICATION_ENTER_YOUR_EMAIL} />
      <EmailField value={email} onChangeText={setEmail} onValidation={setIsValid} returnKeyType="done" />
      <Button
        title={AppStrings.AUTHENTICATION_RESET_PASSWORD}
        isDisabled={!isValid}
        onPress={() => navigation.popToTop()}
      />
    </FormScreen>
  );
}
