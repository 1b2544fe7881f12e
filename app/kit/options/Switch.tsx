import { type ReactNode, useEffect, useState } from 'react';
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';
import { normalize, radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { Touchable } from '../base/Touchable';

const THUMB = normalize(20);
const RIM = 3;
const TRAVEL = normalize(18);

export interface SwitchProps {
  /** What it turns on, translated, for screen readers. */
  label: string;
  value: boolean | undefined;
  /** While its promise runs, the switch takes no other press. */
  onValueChange?: (value: boolean) => unknown;
  onChange?: () => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands before the switch, and toggles it too. */
  children?: ReactNode;
}

export function Switch({ label, value = false, onValueChange, onChange, disabled, style, children }: SwitchProps) {
  const styles = useStyles();
  const [shift] = useState(() => new Animated.Value(value ? TRAVEL : 0));

  useEffect(() => {
    Animated.timing(shift, { toValue: value ? TRAVEL : 0, duration: 140, useNativeDriver: USE_NATIVE_DRIVER }).start();
  }, [shift, value]);

  const toggle = () => {
    const work = [onChange?.(), onValueChange?.(!value)];
    return work.find(result => result instanceof Promise);
  };

  return (
    <Touchable
      role="switch"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      feedback="none"
      onPress={toggle}
      style={[styles.control, disabled && styles.disabled, style]}
    >
      {children}
      <View style={[styles.track, value && styles.trackOn]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX: shift }] }]} />
      </View>
    </Touchable>
  );
}

const useStyles = themedStyles((colors, scheme) => ({
  control: { minHeight: TAP_TARGET, flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  disabled: { opacity: 0.45 },
  track: {
    width: THUMB + TRAVEL + 2 * RIM,
    padding: RIM,
    borderRadius: radii.round,
    // On a dark background the light grey would shine as if it were on.
    backgroundColor: scheme === 'light' ? colors.gray100 : colors.darkMode200,
  },
  trackOn: { backgroundColor: colors.platform200 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: radii.round,
    backgroundColor: colors.neutral0,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.35)',
  },
}));
