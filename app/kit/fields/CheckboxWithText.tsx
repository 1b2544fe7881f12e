import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';
import { Checkbox } from './Checkbox';

type Props = Caption<'text'> & {
  checked: boolean;
  onPress: PressHandler;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function CheckboxWithText({ checked, text, noTranslation, onPress, disabled, style }: Props) {
  const { translate } = useTranslation();
  return (
    <Touchable role="checkbox" aria-checked={checked} disabled={disabled} onPress={onPress} style={[styles.row, style]}>
      <Checkbox isChecked={checked} disabled={disabled} />
      <Text color={disabled ? 'placeholder' : 'text'} style={styles.text}>
        {captionText(translate, text, noTranslation)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    minHeight: TAP_TARGET,
    paddingVertical: spacing.xs,
    borderRadius: radii.sm,
  },
  text: { flexShrink: 1 },
});
