import { useState } from 'react';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, ButtonRow, Text, TextInput } from '@/kit';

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
      <ButtonRow>
        <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={onCancel} />
        <Button title={AppStrings.PLACEHOLDERS_SAVE} onPress={() => onContinue(address)} />
      </ButtonRow>
    </>
  );
}
