import { useState } from 'react';
import type { RouteProps } from '@/kit';
import { AddressForm } from './AddressForm';
import { CodeForm } from './CodeForm';

export function EmailConfirmationScreen({ route: { params } }: RouteProps<'EmailConfirmationScreen'>) {
  const [savedEmail, setSavedEmail] = useState<string>();

  if (!params.isSocialLogin) return <CodeForm email={params.email} />;
  if (savedEmail) return <CodeForm email={savedEmail} />;
  return <AddressForm accountId={params.id ?? ''} knownEmail={params.email} onSaved={setSavedEmail} />;
}
