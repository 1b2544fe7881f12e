import { useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { isBrowser } from '@/device/platform';
import { sharedStyles } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { useColumn } from '@/kit';

/** Less than this is a tap with an unsteady hand. */
const SLOP = 12;
/** How far the content follows the finger, as a share of its movement. */
const GIVE = 0.3;

/** Keeps a browser from taking a swipe for its own "back". A scroll view inside the area needs it too. */
export const leavesSwipes: object | undefined = isBrowser ? { touchAction: 'pan-y pinch-zoom' } : undefined;

interface Props {
  /** 1 for a swipe to the left, -1 for one to the right. */
  onSwipe: (steps: number) => void;
  disabled: boolean;
  children: ReactNode;
}

/** A drag sideways, by finger or mouse, counts once it is longer than a quarter of the screen. */
export function SwipeArea({ onSwipe, disabled, children }: Props) {
  const threshold = useColumn().width / 4;
  const start = useRef({ x: 0, y: 0 });
  const [shift] = useState(() => new Animated.Value(0));
  const [isDragged, setIsDragged] = useState(false);

  const wayOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.current.x;

  const noteStart = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    return false;
  };

  const isSideways = (event: GestureResponderEvent) =>
    Math.abs(wayOf(event)) > Math.max(SLOP, Math.abs(event.nativeEvent.pageY - start.current.y));

  const take = () => {
    setIsDragged(true);
    // On Android, this keeps the scroll view from taking the touch away.
    return true;
  };

  const settle = () => {
    setIsDragged(false);
    const easing = Easing.out(Easing.cubic);
    Animated.timing(shift, { toValue: 0, duration: 220, easing, useNativeDriver: USE_NATIVE_DRIVER }).start();
  };

  const release = (event: GestureResponderEvent) => {
    const way = wayOf(event);
    if (!disabled && Math.abs(way) > threshold) {
      // The new month or week slides in from the side where the finger started.
      shift.setValue(-Math.sign(way) * threshold * GIVE);
      onSwipe(-Math.sign(way));
    }
    settle();
  };

  return (
    <View
      style={[styles.area, leavesSwipes]}
      onStartShouldSetResponderCapture={noteStart}
      onMoveShouldSetResponderCapture={isSideways}
      onResponderGrant={take}
      onResponderMove={event => shift.setValue(disabled ? 0 : wayOf(event) * GIVE)}
      onResponderTerminationRequest={() => false}
      onResponderRelease={release}
      onResponderTerminate={settle}
    >
      <Animated.View style={[sharedStyles.fill, { transform: [{ translateX: shift }] }]}>{children}</Animated.View>
      {/* Without this cover, a mouse released over the cell where the drag began would click it. */}
      {isDragged && <View style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden', userSelect: 'none' } });
