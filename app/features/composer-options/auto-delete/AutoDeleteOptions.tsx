import { View } from 'react-native';
import type { AutoDeleteOption } from '@/foundation/tables/composer';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Radio } from '@/kit';

interface Props {
  selectedOption: AutoDeleteOption;
  onOptionChange: (option: AutoDeleteOption) => void;
  showAutoHide: boolean;
}

export function AutoDeleteOptions({ selectedOption, onOptionChange, showAutoHide }: Props) {
  const { translate } = useTranslation();
  const radio = (option: AutoDeleteOption, text: TextKey) => (
    <Radio text={text} isChecked={option === selectedOption} onPress={() => onOptionChange(option)} />
  );

  return (
    <View role="radiogroup" aria-label={translate(AppStrings.NEW_POST_AUTO_DELETE)}>
      {radio('off', AppStrings.NEW_POST_OFF)}
      {radio('autoDelete', AppStrings.NEW_POST_AUTO_DELETE)}
      {showAutoHide && radio('autoHide', AppStrings.NEW_POST_AUTO_HIDE)}
    </View>
  );
}
