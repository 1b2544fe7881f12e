import { useState } from 'react';
import { AppStrings } from '@/i18n';
import { Button, EntryBox, usePressLock } from '@/kit';
import { ModalFrame } from './ModalFrame';

interface Props {
  onSignIn: (backupCode: string) => Promise<void>;
  onCancel: () => void;
}

export function EnterBackupCodesModal({ onSignIn, onCancel }: Props) {
  const [backupCode, setBackupCode] = useState('');
  const signIn = usePressLock(() => onSignIn(backupCode));

  return (
    <ModalFrame
      title={AppStrings.SETTINGS_CONFIRM_ITS_YOU}
      text={AppStrings.SETTINGS_PROVIDE_BACKUP_CODE}
      cancelButton={<Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={onCancel} />}
      mainButton={<Button title={AppStrings.PLACEHOLDERS_SIGN_IN} isLoading={signIn.isLocked} onPress={signIn.press} />}
    >
      <EntryBox
        value={backupCode}
        onChangeText={setBackupCode}
        placeholder={AppStrings.SETTINGS_PASTE_CODE_HERE}
        autoComplete="off"
        autoFocus
        onSubmit={signIn.press}
      />
    </ModalFrame>
  );
}
