import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { spacing, themedStyles, type PaletteKey } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { Text } from '../base/Text';
import { FIELD_HEIGHT } from './fieldHeight';

interface Props {
  text: string;
  color: PaletteKey;
  /** On the field's upper edge, and not in the place of its text. */
  isRaised: boolean;
  /** Whether there is an outline to make a gap in. */
  cutsOutline: boolean;
}

/** Only for the eye: the field itself carries the name. */
export function FloatingLabel({ text, color, isRaised, cutsOutline }: Props) {
  const styles = useStyles();
  const [progress] = useState(() => new Animated.Value(isRaised ? 1 : 0));

  useEffect(() => {
    const motion = { duration: 140, easing: Easing.out(Easing.quad), useNativeDriver: USE_NATIVE_DRIVER };
    Animated.timing(progress, { toValue: isRaised ? 1 : 0, ...motion }).start();
  }, [isRaised, progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -FIELD_HEIGHT / 2] });
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8] });

  return (
    <View aria-hidden style={styles.line}>
      <Animated.View style={[styles.label, isRaised && styles.raised, { transform: [{ translateY }, { scale }] }]}>
        {cutsOutline && isRaised && <View style={styles.gap} />}
        <Text variant="body" color={color} numberOfLines={1}>
          {text}
        </Text>
      </Animated.View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  line: {
    position: 'absolute',
    top: 0,
    left: spacing.sm,
    right: 0,
    height: FIELD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  // The raised label is drawn smaller than it is laid out, so more of a long one fits.
  raised: { flexShrink: 0, maxWidth: '120%' },
  label: {
    flexShrink: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    transformOrigin: 'left center',
    pointerEvents: 'none',
  },
  // Just high enough to cover the outline, so that it doesn't show on a card of another colour. The label centres it,
  // not a `top` in per cent: phones and browsers take that of different boxes.
  gap: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 5,
    marginTop: 3,
    backgroundColor: colors.background,
  },
}));
