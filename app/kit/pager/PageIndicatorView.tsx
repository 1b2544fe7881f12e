import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';
import { normalize, themedStyles } from '@/foundation/theme';

const DOT = normalize(7);
const STEP = normalize(15);

interface Props {
  pages: number;
  /** In pages, from 0. An animated value lets the active dot follow the finger. */
  current: number | Animated.Value;
  style?: StyleProp<ViewStyle>;
}

export function PageIndicatorView({ pages, current, style }: Props) {
  const styles = useStyles();
  if (pages < 1) return null;

  const translateX = Animated.multiply(current, 1).interpolate({
    inputRange: [0, Math.max(pages - 1, 1)],
    outputRange: [0, (pages - 1) * STEP],
    extrapolate: 'clamp',
  });

  return (
    <View aria-hidden style={[styles.box, style]}>
      <View style={styles.dots}>
        {Array.from({ length: pages }, (_, page) => (
          <View key={page} style={styles.dot} />
        ))}
        <Animated.View style={[styles.dot, styles.active, { transform: [{ translateX }] }]} />
      </View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  box: { alignItems: 'center', justifyContent: 'center' },
  dots: { flexDirection: 'row', gap: STEP - DOT },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.gray50 },
  active: { position: 'absolute', left: 0, backgroundColor: colors.borderStrong },
}));
