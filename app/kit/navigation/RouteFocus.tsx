import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { catchFocus, focusedControl, outOfReach } from '../overlays/focus';
import { useIsInFront } from './frontRoute';

/**
 * Wraps each screen. When a screen comes to the front, it gets the focus: on the control with which it was left, or
 * else at its beginning. On its own, a browser would start at the top of the page again, and a screen reader anywhere.
 */
export function RouteFocus({ routeKey, children }: { routeKey: string; children: ReactNode }) {
  // Not `useIsFocused`: each stack answers for its own routes, even while another tab or stack is shown.
  const isInFront = useIsInFront(routeKey);
  const screen = useRef<View>(null);
  const opener = useRef<View>(null);

  useLayoutEffect(() => {
    if (isInFront) return catchFocus([opener.current, screen.current]);
    opener.current = focusedControl();
    return undefined;
  }, [isInFront]);

  // `collapsable`: a phone would flatten the view whenever it is in reach. At each change, the whole screen would be
  // taken out of the window and put back.
  return (
    <View ref={screen} tabIndex={-1} collapsable={false} style={styles.screen} {...outOfReach(!isInFront)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, outlineWidth: 0 },
});
