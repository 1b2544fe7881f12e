import { AppStrings, type TextKey } from '@/i18n';
import { Button, ButtonRow, type PressHandler } from '@/kit';

export interface OptionButtonsProps {
  saveTitle?: TextKey;
  canSave?: boolean;
  onSave: PressHandler;
  onCancel: () => void;
}

export function OptionButtons(props: OptionButtonsProps) {
  const { saveTitle = AppStrings.PLACEHOLDERS_SAVE, canSave = true, onSave, onCancel } = props;
  return (
    <ButtonRow>
      <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={() => onCancel()} />
      <Button title={saveTitle} isDisabled={!canSave} onPress={onSave} />
    </ButtonRow>
  );
}
