import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sharedStyles, useTheme } from '@/foundation/theme';
import { KeyboardAvoider } from './keyboard';

export interface ScreenProps {
  /**
   * The edges at which the content keeps clear of the system's bars. The default suits a screen under a header.
   * Add "top" without a header; give none above the tab bar, or for a list that scrolls to the very edge.
   */
  edges?: readonly ('top' | 'bottom')[];
  /** Shrinks the content to what the keyboard leaves free: for a field or a toolbar at the bottom. */
  avoidKeyboard?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The root of a screen that scrolls by itself or not at all. Forms take `FormScreen`. */
export function Screen({ edges = ['bottom'], avoidKeyboard, style, children }: ScreenProps) {
  const colors = useTheme();
  const insets = useSafeAreaInsets();
  const Body = avoidKeyboard ? KeyboardAvoider : View;

  return (
    <View
      style={[
        sharedStyles.safeArea(colors),
        edges.includes('top') && { paddingTop: insets.top },
        edges.includes('bottom') && { paddingBottom: insets.bottom },
      ]}
    >
      <Body style={[sharedStyles.fill, style]}>{children}</Body>
    </View>
  );
}
