import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';

type Props = { isChecked: boolean; disabled?: boolean; style?: StyleProp<ViewStyle> } & (
  | { onPress: PressHandler; /** What it stands for, translated, for screen readers. */ label: string }
  | { onPress?: undefined; label?: undefined }
);

/** Without `onPress` it is the bare box, for a row that is itself the check box. */
export function Checkbox({ isChecked, disabled, onPress, label, style }: Props) {
  const styles = useStyles();
  const box = (
    <View
      style={[
        styles.box,
        isChecked && styles.checked,
        disabled && styles.disabled,
        disabled && isChecked && styles.disabledChecked,
        !onPress && style,
      ]}
    >
      {isChecked && <Icon name="check" size={15} strokeWidth={3.2} color={disabled ? 'placeholder' : 'onPrimary'} />}
    </View>
  );
  if (!onPress) return box;

  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={isChecked}
      disabled={disabled}
      feedback="highlight"
      onPress={onPress}
      style={[styles.target, style]}
    >
      {box}
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  target: {
    width: TAP_TARGET,
    height: TAP_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  box: {
    width: normalize(22),
    height: normalize(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.sm,
    borderWidth: 2,
    borderColor: colors.borderStrong,
  },
  checked: { borderColor: colors.primary, backgroundColor: colors.primary },
  disabled: { borderColor: colors.border },
  disabledChecked: { backgroundColor: colors.border },
}));
