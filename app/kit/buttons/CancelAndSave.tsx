import { AppStrings, type TextKey } from '@/i18n';
import type { PressHandler } from '../base/usePressLock';
import { Button } from './Button';
import { ButtonRow } from './ButtonRow';

export interface CancelAndSaveProps {
  saveTitle?: TextKey;
  canSave?: boolean;
  /** For work that Save has to wait for, but has not started. */
  isLoading?: boolean;
  onSave: PressHandler;
  onCancel: () => void;
}

/** The two buttons that end a form. */
export function CancelAndSave(props: CancelAndSaveProps) {
  const { saveTitle = AppStrings.PLACEHOLDERS_SAVE, canSave = true, isLoading, onSave, onCancel } = props;
  return (
    <ButtonRow>
      <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={() => onCancel()} />
      <Button title={saveTitle} isDisabled={!canSave} isLoading={isLoading} onPress={onSave} />
    </ButtonRow>
  );
}
