// The browser makes room for its keyboard by itself, and the phones' library would load Reanimated at the start.
import type { ReactNode, Ref } from 'react';
import { ScrollView, View, type ScrollViewProps, type ViewProps } from 'react-native';

type KeyboardScrollViewProps = ScrollViewProps & { clearance: number; ref?: Ref<ScrollView> };

export function KeyboardProvider({ children }: { children: ReactNode }) {
  return children;
}

export function KeyboardAvoider(props: ViewProps) {
  return <View {...props} />;
}

export function KeyboardScrollView({ clearance: _clearance, ...props }: KeyboardScrollViewProps) {
  return <ScrollView {...props} />;
}

export function KeyboardFooter({ inset: _inset, ...props }: ViewProps & { inset: number }) {
  return <View {...props} />;
}

export function useKeyboardHeight(): number {
  return 0;
}
