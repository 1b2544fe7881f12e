import { useState } from 'react';
import { confirmTwoFactorAuth } from '@/core/actions/security';
import { useAppDispatch } from '@/core/hooks';
import { failed, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings } from '@/i18n';
import { Button, usePressLock } from '@/kit';
import { refusalText } from '../refusalText';
import { BackupCodesBox } from './BackupCodesBox';
import { CodeBoxes, isWholeCode } from './CodeBoxes';
import { ModalFrame } from './ModalFrame';

export function GenerateBackupCodesModal({ onCancel }: { onCancel: () => void }) {
  const dispatch = useAppDispatch();
  const [isIntro, setIsIntro] = useState(true);
  const [code, setCode] = useState('');
  const [backupCodes, setBackupCodes] = useState<string[]>();

  const confirm = usePressLock(async () => {
    if (!isWholeCode(code)) return;
    const result = await dispatch(confirmTwoFactorAuth(code));
    if (succeeded(result)) setBackupCodes(result.payload.data.backup_codes);
    if (failed(result)) showError(refusalText(result, AppStrings.SETTINGS_INVALID_CODE));
  });

  if (backupCodes) {
    const copy = () => copyWithBanner(backupCodes.join(' '), AppStrings.SETTINGS_CODES_COPIED);
    return (
      <ModalFrame
        title={AppStrings.SETTINGS_GENERATE_NEW_CODES}
        text={AppStrings.SETTINGS_SAVE_OR_COPY_CODES}
        cancelButton={<Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_DONE} onPress={onCancel} />}
        mainButton={<Button icon="copy" title={AppStrings.PLACEHOLDERS_COPY} onPress={copy} />}
      >
        <BackupCodesBox codes={backupCodes} onCopy={copy} />
      </ModalFrame>
    );
  }

  const cancelButton = (
    <Button
      buttonType="cancel"
      title={AppStrings.PLACEHOLDERS_CANCEL}
      // The new codes void the old ones, and show only here.
      isDisabled={confirm.isLocked}
      onPress={onCancel}
    />
  );
  return isIntro ? (
    <ModalFrame
      title={AppStrings.SETTINGS_GENERATE_NEW_CODES}
      text={AppStrings.SETTINGS_GENERATE_NEW_CODES_DESCRIPTION}
      cancelButton={cancelButton}
      mainButton={<Button title={AppStrings.PLACEHOLDERS_GENERATE} onPress={() => setIsIntro(false)} />}
    />
  ) : (
    <ModalFrame
      title={AppStrings.SETTINGS_ENTER_VERIFICATION_CODE}
      text={AppStrings.SETTINGS_ENTER_DIGITS}
      cancelButton={cancelButton}
      mainButton={
        <Button
          title={AppStrings.PLACEHOLDERS_NEXT}
          isDisabled={!isWholeCode(code)}
          isLoading={confirm.isLocked}
          onPress={confirm.press}
        />
      }
    >
      <CodeBoxes code={code} onChange={setCode} onSubmit={confirm.press} autoFocus />
    </ModalFrame>
  );
}
