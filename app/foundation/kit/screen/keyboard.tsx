import type { ReactNode } from 'react';
import type { ScrollViewProps, ViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider as NativeKeyboardProvider,
  KeyboardStickyView,
  useKeyboardState,
} from 'react-native-keyboard-controller';

export function KeyboardProvider({ children }: { children: ReactNode }) {
  return <NativeKeyboardProvider>{children}</NativeKeyboardProvider>;
}

/** Gives up as much of its height as the keyboard covers. */
export function KeyboardAvoider(props: ViewProps) {
  return <KeyboardAvoidingView behavior="padding" automaticOffset {...props} />;
}

/** Keeps the field that has the focus `clearance` above the keyboard. */
export function KeyboardScrollView({ clearance, ...props }: ScrollViewProps & { clearance: number }) {
  return <KeyboardAwareScrollView bottomOffset={clearance} {...props} />;
}

/** Rides on the keyboard. `inset` is the free space beneath it, which the keyboard may cover. */
export function KeyboardFooter({ inset, ...props }: ViewProps & { inset: number }) {
  return <KeyboardStickyView offset={{ opened: inset }} {...props} />;
}

export function useKeyboardHeight(): number {
  return useKeyboardState(state => (state.isVisible ? state.height : 0));
}
