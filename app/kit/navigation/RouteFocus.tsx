import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { catchFocus, focusedControl, outOfReach } from '../overlays/focus';
import { useIsInFront } from './frontRoute';

/**
 * Around each screen. One that comes to the front gets the focus: on the control that it was left by, or else at its
 * beginning. A browser would start again at the top of the page, and a screen reader anywhere.
 */
export function RouteFocus({ routeKey, children }: { routeKey: string; children: ReactNode }) {
  // Not `useIsFocused`: each stack answers for its own routes, also while another tab or stack is shown.
  const isInFront = useIsInFront(routeKey);
  const screen = useRef<View>(null);
  const opener = useRef<View>(null);

  useLayoutEffect(() => {
    if (isInFront) return catchFocus([opener.current, screen.current]);
    opener.current = focusedControl();
    return undefined;
  }, [isInFront]);

  // `collapsable`: a phone would flatten the view while it is in reach, and take the whole screen out of the window and
  // put it back each time that this changes.
  return (
    <View ref={screen} tabIndex={-1} collapsable={false} style={styles.screen} {...outOfReach(!isInFront)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, outlineWidth: 0 },
});
