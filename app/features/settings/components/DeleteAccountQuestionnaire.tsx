import { AppStrings, useTranslation } from '@/i18n';
import { Button, Text } from '@/kit';

interface Props {
  onCancel: () => void;
  /** After the service has deleted the account. */
  onContinue: () => void;
}

/** Stands in for the questionnaire, which is not built yet. */
export function DeleteAccountQuestionnaire({ onCancel }: Props) {
  const { translate } = useTranslation();
  return (
    <>
      <Text color="textMuted">{translate(AppStrings.APP_NOT_AVAILABLE_YET)}</Text>
      <Button buttonType="tertiary" title={AppStrings.APP_CLOSE} onPress={onCancel} />
    </>
  );
}
