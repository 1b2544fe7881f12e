import { Animated, Pressable, StyleSheet } from 'react-native';
import { sharedStyles, useTheme } from '@/foundation/theme';
import { noStop } from '../base/noStop';
import { usePresence } from './Overlay';

/** Dims what lies beneath a layer and keeps touches from it. Keyboard and screen reader have other ways out. */
export function Backdrop({ onPress }: { onPress?: () => void }) {
  const { backdrop } = useTheme();
  const { progress } = usePresence();
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdrop, opacity: progress }]}>
      {onPress && <Pressable {...noStop} onPress={onPress} style={sharedStyles.fill} />}
    </Animated.View>
  );
}
