import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The longest pause between the two touches of a double tap. */
const DOUBLE_TAP = 300;

/**
 * Lies over a stack whose front route has just changed. Else the second touch of a double tap would press the leaving
 * screen's button again, or whatever arrives under the finger.
 */
export function PressShield({ frontKey }: { frontKey: string | undefined }) {
  const [settledKey, setSettledKey] = useState(frontKey);

  useEffect(() => {
    if (frontKey === settledKey) return;
    const timer = setTimeout(() => setSettledKey(frontKey), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [frontKey, settledKey]);

  // Phones leave out a view that draws nothing, unless they are told not to.
  return frontKey === settledKey ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
