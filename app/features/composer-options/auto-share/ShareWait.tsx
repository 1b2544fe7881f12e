import { View } from 'react-native';
import { checkValidNumInput } from '@/foundation/rules/amounts';
import { timeUnits } from '@/foundation/tables/timeUnits';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { AmountField, Divider, Radio } from '@/kit';
import { layout } from '../fields/layout';
import type { Wait } from './shareDrafts';

interface Props {
  title: TextKey;
  wait: Wait;
  onChange: (wait: Wait) => void;
}

export function ShareWait({ title, wait, onChange }: Props) {
  const { translate } = useTranslation();
  return (
    <View role="group" aria-label={translate(title)} style={layout.field}>
      <Divider />
      <View role="radiogroup" aria-label={translate(title)}>
        <Radio
          text={AppStrings.NEW_POST_OFF}
          isChecked={!wait.isOn}
          onPress={() => onChange({ ...wait, isOn: false })}
        />
        <Radio text={title} isChecked={wait.isOn} onPress={() => onChange({ ...wait, isOn: true })} />
      </View>
      {wait.isOn && (
        <AmountField
          title={AppStrings.NEW_POST_SHARE_AFTER}
          amount={wait.amount}
          filter={checkValidNumInput}
          onAmountChange={amount => onChange({ ...wait, amount })}
          units={timeUnits}
          unit={wait.unit}
          onUnitChange={unit => onChange({ ...wait, unit })}
        />
      )}
    </View>
  );
}
