import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { Wheel } from '@/device/wheel';
import { togglePostDelay, updateDelay } from '@/features/composer-state';
import { delayTimeUnits } from '@/foundation/tables/timeUnits';
import { spacing, titleTextStyle, useTheme } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, FieldLabel, LayerContent, PopUp } from '@/kit';
import { ChoiceTile } from '../fields/ChoiceTile';
import { layout } from '../fields/layout';
import type { FormProps, SheetProps } from '../fields/OptionSheet';

const amounts = Array.from({ length: 301 }, (_, amount) => amount);

/** The pop-up for the wait between one account's post and the next. */
export function PostDelay({ onHide, ...popUp }: SheetProps) {
  const { translate } = useTranslation();
  return (
    <PopUp {...popUp} title={translate(AppStrings.NEW_POST_POST_DELAY)} hasOwnScroll style={styles.bare}>
      <DelayForm onClose={onHide} />
    </PopUp>
  );
}

function DelayForm({ onClose }: FormProps) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const colors = useTheme();
  const stored = useAppSelector(state => state.newPost.delay);
  const [amount, setAmount] = useState(stored.duration);
  const [heldUnit, setHeldUnit] = useState(stored.unit);

  const onSavePress = () => {
    dispatch(togglePostDelay(amount !== 0));
    dispatch(updateDelay(amount, heldUnit));
    onClose();
  };

  return (
    <LayerContent style={layout.sheet} footer={<CancelAndSave onSave={onSavePress} onCancel={onClose} />}>
      <View>
        <FieldLabel text={translate(AppStrings.NEW_POST_SELECT_AMOUNT)} />
        <Wheel
          label={translate(AppStrings.NEW_POST_SELECT_AMOUNT)}
          values={amounts}
          value={amount}
          onChange={setAmount}
          textStyle={titleTextStyle(colors)}
          highlightColor={colors.primarySoft}
        />
      </View>
      <View style={layout.field}>
        <FieldLabel text={translate(AppStrings.NEW_POST_SELECT_TIME_UNIT)} />
        <View role="radiogroup" aria-label={translate(AppStrings.NEW_POST_SELECT_TIME_UNIT)} style={styles.units}>
          {Object.values(delayTimeUnits).map(({ name, unit }) => (
            <ChoiceTile
              key={unit}
              role="radio"
              text={translate(name, { count: 2 })}
              isChosen={amount !== 0 && unit === heldUnit}
              disabled={amount === 0}
              onPress={() => setHeldUnit(unit)}
              style={styles.unit}
            />
          ))}
        </View>
      </View>
    </LayerContent>
  );
}

const styles = StyleSheet.create({
  bare: { padding: 0, gap: 0 },
  units: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  unit: { flexBasis: '40%' },
});
