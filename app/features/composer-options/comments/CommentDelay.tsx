import { View } from 'react-native';
import { checkValidNumInput } from '@/foundation/rules/amounts';
import { timeUnits } from '@/foundation/tables/timeUnits';
import { AppStrings } from '@/i18n';
import { AmountField, CheckboxWithText } from '@/kit';
import { noDelay, type CommentDraft } from './commentRules';

interface Props {
  draft: CommentDraft;
  change: (changes: Partial<CommentDraft>) => void;
}

export function CommentDelay({ draft: { hasDelay, duration, unit }, change }: Props) {
  return (
    <View>
      <CheckboxWithText
        text={AppStrings.FOLLOW_UP_COMMENTS_ADD_A_DELAY}
        checked={hasDelay}
        onPress={() => change(hasDelay ? noDelay : { hasDelay: true })}
      />
      {hasDelay && (
        <AmountField
          title={AppStrings.FOLLOW_UP_COMMENTS_POST_COMMENT_AFTER}
          amount={duration}
          filter={checkValidNumInput}
          onAmountChange={typed => change({ duration: typed })}
          units={timeUnits}
          unit={unit}
          onUnitChange={chosen => change({ unit: chosen })}
        />
      )}
    </View>
  );
}
