import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { catchFocus, dismissKeyboard, focusedControl, moveFocusInto, rememberFocus } from './focus';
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

/**
 * For the content of an overlay: the view that gets this `ref` takes the focus, unless a field in it already has it.
 * When a route that covered the overlay closes, the focus returns to the control that had it before.
 */
export function useFocusInside() {
  const { isOpen } = usePresence();
  const [view, setView] = useState<View | null>(null);
  const leftBy = useRef<View>(null);

  useLayoutEffect(() => (isOpen ? () => void (leftBy.current = focusedControl()) : undefined), [isOpen]);
  useEffect(() => {
    if (!isOpen || !view) return undefined;
    // The covering route may have deleted the record to which the control belonged.
    const isGone = !leftBy.current || leftBy.current.isConnected === false;
    return isGone ? moveFocusInto(view) : catchFocus([leftBy.current, view]);
  }, [isOpen, view]);
  return setView;
}
