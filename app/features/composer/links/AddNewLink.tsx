import { useState } from 'react';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, Text, TextInput } from '@/kit';

interface Props {
  onCancel: () => void;
  /** Gets the address as typed: the service checks it. */
  onContinue: (address: string) => void;
}

export function AddNewLink({ onCancel, onContinue }: Props) {
  const { translate } = useTranslation();
  const [address, setAddress] = useState('');
  const label = translate(AppStrings.NEW_POST_ENTER_LINK_TO_ATTACH);

  return (
    <>
      <Text color="textMuted">{label}</Text>
      <TextInput
        label={label}
        placeholder={AppStrings.NEW_POST_HTTPS}
        value={address}
        onChangeText={setAddress}
        onSubmitEditing={onContinue}
        keyboardType="url"
        autoCapitalize="none"
      />
      <CancelAndSave onSave={() => onContinue(address)} onCancel={onCancel} />
    </>
  );
}
