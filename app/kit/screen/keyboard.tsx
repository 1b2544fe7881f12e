import { createContext, use, useRef, useState, type ReactNode, type Ref } from 'react';
import { View, type LayoutChangeEvent, type ScrollView, type ScrollViewProps, type ViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider as NativeKeyboardProvider,
  KeyboardStickyView,
  useKeyboardState,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';
import { sharedStyles } from '@/foundation/theme';

/** A view that fills the window. `KeyboardAvoider` measures its own place against it. */
const WindowContext = createContext<View | null>(null);

type KeyboardScrollViewProps = ScrollViewProps & { clearance: number; ref?: Ref<ScrollView> };

export function KeyboardProvider({ children }: { children: ReactNode }) {
  const [window, setWindow] = useState<View | null>(null);

  return (
    <NativeKeyboardProvider>
      <View ref={setWindow} collapsable={false} style={sharedStyles.fill}>
        <WindowContext value={window}>{children}</WindowContext>
      </View>
    </NativeKeyboardProvider>
  );
}

/** Gives up as much of its height as the keyboard covers. */
export function KeyboardAvoider(props: Omit<ViewProps, 'onLayout'>) {
  const window = use(WindowContext);
  const view = useRef<View>(null);
  const [parentTop, setParentTop] = useState(0);

  // Not the library's `automaticOffset`, which asks only once where the view is drawn. While a route is still rising
  // from the bottom, that is below the window. `measureLayout` leaves transforms out.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (window) view.current?.measureLayout(window, (_left, top) => setParentTop(top - layout.y));
  };

  return (
    <KeyboardAvoidingView
      {...props}
      ref={view}
      behavior="padding"
      keyboardVerticalOffset={parentTop}
      onLayout={measure}
    />
  );
}

/** Keeps the field that has the focus `clearance` above the keyboard. */
export function KeyboardScrollView({ clearance, ref, ...props }: KeyboardScrollViewProps) {
  return <KeyboardAwareScrollView ref={ref as Ref<KeyboardAwareScrollViewRef>} bottomOffset={clearance} {...props} />;
}

/** Rides on the keyboard. `inset` is the free space beneath it, which the keyboard may cover. */
export function KeyboardFooter({ inset, ...props }: ViewProps & { inset: number }) {
  return <KeyboardStickyView offset={{ opened: inset }} {...props} />;
}

export function useKeyboardHeight(): number {
  return useKeyboardState(state => (state.isVisible ? state.height : 0));
}
