import { useState } from 'react';
import { getUserProfile } from '@/core/actions/profile';
import { disableTwoFactorAuth } from '@/core/actions/security';
import { useAppDispatch } from '@/core/hooks';
import { failed, firstError, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import { AppStrings } from '@/i18n';
import { Button, usePressLock } from '@/kit';
import { CodeBoxes } from './CodeBoxes';
import { ModalFrame } from './ModalFrame';

interface Props {
  onCancel: () => void;
  /** Two-factor sign-in is off. */
  onContinue: () => Promise<void>;
}

export function DisableModal({ onCancel, onContinue }: Props) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');

  const disable = usePressLock(async () => {
    const result = await dispatch(disableTwoFactorAuth(code));
    // Two-factor sign-in may be off although no answer has come, to this try or an earlier one.
    const profile = await dispatch(getUserProfile());
    const isOff = succeeded(result) || (succeeded(profile) && !profile.payload.data.has_2fa);
    if (isOff) await onContinue();
    else if (failed(result)) showError(firstError(result));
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
