import { StyleSheet } from 'react-native';
import { Icon, type IconProps } from '@/foundation/icons';
import { radii, TAP_TARGET } from '@/foundation/theme';
import { Touchable, type TouchableProps } from '../base/Touchable';

export interface IconButtonProps
  extends Omit<TouchableProps, 'children'>, Pick<IconProps, 'size' | 'color' | 'filled'> {
  icon: IconProps['name'];
  /** What the button does, translated, for screen readers. */
  label: string;
}

/** An icon in the middle of a full tap target. */
export function IconButton({ icon, label, size = 22, color, filled, style, ...rest }: IconButtonProps) {
  return (
    <Touchable
      aria-label={label}
      feedback="highlight"
      {...rest}
      style={[styles.button, rest.disabled && styles.disabled, style]}
    >
      <Icon name={icon} size={size} color={color} filled={filled} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: TAP_TARGET,
    height: TAP_TARGET,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.35 },
});
