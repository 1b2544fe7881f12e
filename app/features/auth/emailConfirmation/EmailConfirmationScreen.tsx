import { useState } from 'react';
import type { RouteProps } from '@/kit';
import { AddressForm } from './AddressForm';
import { CodeForm } from './CodeForm';

export function EmailConfirmationScreen({ navigation, route: { params } }: RouteProps<'EmailConfirmationScreen'>) {
  const [savedEmail, setSavedEmail] = useState<string>();

  const email = params.isSocialLogin ? savedEmail : params.email;
  if (email !== undefined) return <CodeForm email={email} onSignIn={() => navigation.popTo('SignInScreen')} />;
  return (
    <AddressForm
      accountId={(params.isSocialLogin && params.id) || ''}
      knownEmail={params.email}
      onSaved={setSavedEmail}
    />
  );
}
