import { Icon, type IconProps } from '@/foundation/icons';
import { radii, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { Touchable, type TouchableProps } from '../base/Touchable';

export interface IconButtonProps
  extends Omit<TouchableProps, 'children'>, Pick<IconProps, 'size' | 'color' | 'filled'> {
  icon: IconProps['name'];
  /** What the button does, translated, for screen readers. */
  label: string;
  /** On a soft fill, to stand beside a `Button`. */
  isTinted?: boolean;
}

/** An icon in the middle of a full tap target. It has the accent colour while it `isInUse`. */
export function IconButton({ icon, label, size = 22, color, filled, isTinted, style, ...rest }: IconButtonProps) {
  const styles = useStyles();
  return (
    <Touchable
      aria-label={label}
      feedback={isTinted ? 'dim' : 'highlight'}
      {...rest}
      style={[styles.button, isTinted && styles.tinted, rest.disabled && styles.disabled, style]}
    >
      <Icon name={icon} size={size} color={isTinted || rest.isInUse ? 'link' : color} filled={filled} />
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  button: {
    width: TAP_TARGET,
    height: TAP_TARGET,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tinted: { borderRadius: radii.md, backgroundColor: colors.primarySoft },
  disabled: { opacity: 0.35 },
}));
