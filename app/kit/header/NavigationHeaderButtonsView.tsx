import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';

interface Props {
  /** What the button does, translated, for screen readers. */
  label: string;
  /** Keeps the button off that edge of the screen. Leave it out for one that stands beside another. */
  position?: 'left' | 'right';
  isInUse?: boolean;
  onPress?: PressHandler;
  disabled?: boolean;
  children: ReactNode;
}

/** The touch area of a button in a navigation header. */
export function NavigationHeaderButtonsView({ position, label, disabled, children, ...press }: Props) {
  return (
    <Touchable
      aria-label={label}
      feedback="highlight"
      disabled={disabled}
      {...press}
      style={[styles.button, position && styles[position], disabled && styles.disabled]}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: TAP_TARGET,
    minHeight: TAP_TARGET,
    paddingHorizontal: spacing.xs,
    borderRadius: radii.lg,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { marginLeft: spacing.sm },
  right: { marginRight: spacing.sm },
  disabled: { opacity: 0.2 },
});
