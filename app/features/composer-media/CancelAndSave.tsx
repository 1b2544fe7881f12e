import { AppStrings } from '@/i18n';
import { Button, ButtonRow } from '@/kit';

interface Props {
  onCancel: () => void;
  onSave: () => void;
  canSave?: boolean;
  isLoading?: boolean;
}

export function CancelAndSave({ onCancel, onSave, canSave = true, isLoading }: Props) {
  return (
    <ButtonRow>
      <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={onCancel} />
      <Button title={AppStrings.PLACEHOLDERS_SAVE} isDisabled={!canSave} isLoading={isLoading} onPress={onSave} />
    </ButtonRow>
  );
}
