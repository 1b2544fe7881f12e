import { useState } from 'react';
import { getUserProfile } from '@/core/actions/profile';
import { disableTwoFactorAuth } from '@/core/actions/security';
import { useAppDispatch } from '@/core/hooks';
import { isUncertain, wentThrough } from '@/core/request';
import { AppStrings } from '@/i18n';
import { Button, usePressLock } from '@/kit';
import { CodeBoxes } from './CodeBoxes';
import { ModalFrame } from './ModalFrame';

interface Props {
  onCancel: () => void;
  /** Two-factor sign-in is off, or may be. */
  onContinue: () => Promise<void>;
}

export function DisableModal({ onCancel, onContinue }: Props) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');

  const disable = usePressLock(async () => {
    const result = await dispatch(disableTwoFactorAuth(code));
    if (!wentThrough(result) && !isUncertain(result)) return;
    // Also without an answer: it may be off all the same, and then every further code would be refused.
    void dispatch(getUserProfile());
    await onContinue();
  });

  return (
    <ModalFrame
      title={AppStrings.SETTINGS_DISABLE_2FA}
      text={AppStrings.SETTINGS_DISABLE_2FA_DESCRIPTION}
      cancelButton={
        <Button
          buttonType="cancel"
          title={AppStrings.PLACEHOLDERS_CANCEL}
          isDisabled={disable.isLocked}
          onPress={onCancel}
        />
      }
      mainButton={
        <Button title={AppStrings.PLACEHOLDERS_DISABLE} isLoading={disable.isLocked} onPress={disable.press} />
      }
    >
      <CodeBoxes code={code} onChange={setCode} onSubmit={disable.press} />
    </ModalFrame>
  );
}
