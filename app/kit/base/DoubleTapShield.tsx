import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The longest pause between the two halves of a double tap. */
const DOUBLE_TAP = 300;

/**
 * Covers its parent for a moment after it has mounted. For where a tap puts something new under the finger: the second
 * half of a double tap would press it before the user has seen it.
 */
export function DoubleTapShield() {
  const [isUp, setIsUp] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);

  // Phones leave out a view that draws nothing, unless they are told not to.
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
