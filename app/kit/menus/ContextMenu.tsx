import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { radii, TAP_TARGET } from '@/foundation/theme';
import { Touchable } from '../base/Touchable';
import { Menu } from './Menu';
import { useMenu } from './useMenu';

interface Props {
  /** What is pressed to open the menu: an icon, a text, a picture. It must not handle presses itself. */
  trigger: ReactNode;
  /** The name of the trigger and the menu for screen readers, translated. A trigger without a text needs it. */
  label?: string;
  disabled?: boolean;
  onClose?: () => void;
  triggerStyle?: StyleProp<ViewStyle>;
  /** Of the menu's box. */
  style?: StyleProp<ViewStyle>;
  /** Usually a `ContextMenuList`. */
  children: ReactNode;
}

export function ContextMenu({ trigger, label, disabled, onClose, triggerStyle, style, children }: Props) {
  const { anchorRef, isOpen, open, close } = useMenu(onClose);
  return (
    <>
      <Touchable
        ref={anchorRef}
        aria-label={label}
        aria-haspopup="menu"
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        style={[styles.trigger, triggerStyle]}
      >
        {trigger}
      </Touchable>
      <Menu isOpen={isOpen} onClose={close} anchorRef={anchorRef} label={label} style={style}>
        {children}
      </Menu>
    </>
  );
}

const styles = StyleSheet.create({
  trigger: {
    minWidth: TAP_TARGET,
    minHeight: TAP_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.md,
  },
});
