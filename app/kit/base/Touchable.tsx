import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { isBrowser, isIOS } from '@/device/platform';
import { pressKeys } from '@/device/pressKeys';
import { themedStyles } from '@/foundation/theme';
import { notePressed } from './lastPressed';
import { usePressLock, type PressHandler } from './usePressLock';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  onPress?: PressHandler;
  /** "dim" suits what has a fill of its own (buttons, cards, pictures), "highlight" rows and bare icons. */
  feedback?: 'dim' | 'highlight' | 'none';
  /** What it opens is set, or narrows what the screen shows. Give it, as true or false, to a button that shows so. */
  isInUse?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/**
 * The base of all that is pressed. It answers at once, works with the keyboard in every role, and is locked while
 * the promise of `onPress` runs. Give states as `aria-checked` and the like: the browser ignores `accessibilityState`.
 */
export function Touchable(props: TouchableProps) {
  const { onPress, feedback = 'dim', role = 'button', isInUse, disabled, style, ...rest } = props;
  const styles = useStyles();
  const { press, isLocked } = usePressLock(onPress);
  // Android has "busy" in place of a name that isn't given but read from the content, and for good.
  const keepsName = isBrowser || isIOS || rest['aria-label'] !== undefined;

  return (
    <Pressable
      role={role}
      disabled={disabled}
      // Phones don't know the one, and the browser allows a button only the other.
      {...(isBrowser ? { 'aria-pressed': isInUse } : { 'aria-selected': isInUse })}
      onPress={event => {
        notePressed(event.currentTarget);
        press();
      }}
      {...(disabled ? undefined : pressKeys(role, press))}
      {...rest}
      // Not `disabled` while locked: the browser would take the keyboard's focus away.
      aria-busy={keepsName ? (rest['aria-busy'] ?? isLocked) : undefined}
      style={({ pressed, hovered }) => [
        styles.control,
        feedback === 'highlight' && styles.innerFocusRing,
        style,
        feedback === 'highlight' && (pressed || hovered) && !disabled && styles.highlighted,
        feedback === 'dim' && hovered && !disabled && styles.hovered,
        feedback !== 'none' && pressed && styles.pressed,
      ]}
    />
  );
}

const useStyles = themedStyles(colors => ({
  // A double click would select the label, and the selection would spread over the next screen.
  control: { userSelect: 'none' },
  // Rows reach the edges of what scrolls them, which would cut off a ring around them.
  innerFocusRing: { outlineOffset: -2 },
  highlighted: { backgroundColor: colors.highlight },
  hovered: { opacity: 0.9 },
  pressed: { opacity: 0.65 },
}));
