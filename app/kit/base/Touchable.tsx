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
  /** Whether the option or filter behind the button is set. Pass false too, so that screen readers tell the state. */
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
  // On Android, "busy" replaces a name that is read from the content, and the name never comes back.
  const keepsName = isBrowser || isIOS || rest['aria-label'] !== undefined;

  return (
    <Pressable
      role={role}
      disabled={disabled}
      // Phones don't know `aria-pressed`, and browsers don't allow `aria-selected` on a button.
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
