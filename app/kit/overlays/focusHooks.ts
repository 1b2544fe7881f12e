import { useEffect, useLayoutEffect, useState } from 'react';
import type { View } from 'react-native';
import { dismissKeyboard, moveFocusInto, rememberFocus } from './focus';
import { usePresence } from './Overlay';

/** For the component that declares an overlay: hands the focus back when `isVisible` ends. */
export function useFocusReturn(isVisible: boolean, { keepsKeyboard = false } = {}) {
  // A layout effect, so that it runs before the host shuts off what has the focus now.
  useLayoutEffect(() => {
    if (!isVisible) return undefined;
    if (!keepsKeyboard) dismissKeyboard();
    return rememberFocus();
  }, [isVisible, keepsKeyboard]);
}

/** For the content of an overlay: the view that gets this `ref` takes the focus, unless a field in it already has. */
export function useFocusInside() {
  const { isOpen } = usePresence();
  const [view, setView] = useState<View | null>(null);
  useEffect(() => (isOpen && view ? moveFocusInto(view) : undefined), [isOpen, view]);
  return setView;
}
