import { AppStrings, type TextKey } from '@/i18n';
import type { PressHandler } from '../base/usePressLock';
import { Button } from './Button';
import { ButtonRow } from './ButtonRow';

export interface CancelAndSaveProps {
  saveTitle?: TextKey;
  canSave?: boolean;
  canCancel?: boolean;
  /** Shows the spinner on Save. It also shows, without this, while the promise of `onSave` runs. */
  isLoading?: boolean;
  onSave: PressHandler;
  onCancel: () => void;
}

/** The two buttons that end a form. */
export function CancelAndSave(props: CancelAndSaveProps) {
  const { saveTitle = AppStrings.PLACEHOLDERS_SAVE, canSave = true, canCancel = true, isLoading } = props;
  return (
    <ButtonRow>
      <Button
        buttonType="cancel"
        title={AppStrings.PLACEHOLDERS_CANCEL}
        isDisabled={!canCancel}
        onPress={() => props.onCancel()}
      />
      <Button title={saveTitle} isDisabled={!canSave} isLoading={isLoading} onPress={props.onSave} />
    </ButtonRow>
  );
}
