import { StyleSheet, View } from 'react-native';
import { wholePart } from '@/foundation/rules/amounts';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ContextMenuList } from '../menus/ContextMenuList';
import { Dropdown } from '../menus/Dropdown';
import { FieldLabel } from './FieldLabel';
import { NumberBox, type NumberBoxProps } from './NumberBox';

interface Props<Unit> extends NumberBoxProps {
  title: TextKey;
  units: readonly { key: Unit; name: TextKey }[];
  unit: Unit;
  onUnitChange: (unit: Unit) => void;
}

/** An amount of time with its unit, in the singular or plural to match. */
export function AmountField<Unit extends string>({ title, units, unit, onUnitChange, ...box }: Props<Unit>) {
  const { translate } = useTranslation();
  const count = wholePart(box.amount) || 1;

  return (
    <View style={styles.block}>
      <FieldLabel text={translate(title)} />
      <View style={styles.line}>
        <NumberBox label={translate(title)} {...box} />
        <Dropdown
          mode="outlined"
          label={translate(AppStrings.NEW_POST_SELECT_TIME_UNIT)}
          value={units.find(({ key }) => key === unit)?.name}
          localizedCount={count}
          style={sharedStyles.fill}
          dropdown={
            <ContextMenuList
              isTall
              items={units}
              renderItem={({ name }) => translate(name, { count })}
              isSelected={({ key }) => key === unit}
              onSelect={({ key }) => onUnitChange(key)}
            />
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
});
