import { useState, type RefObject } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { normalize, radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { Text } from '../base/Text';
import { Overlay, usePresence } from './Overlay';
import { placeFloat } from './placeFloat';
import { useAnchor } from './useAnchor';

interface Props {
  isVisible: boolean;
  anchorRef: RefObject<View | null>;
  /** Translated. */
  text: string;
  /** Where there is no room, it takes the other side. */
  side?: 'above' | 'below';
}

/** A bubble at a view. It takes no touches, and no card or list cuts it off. */
export function Tooltip({ isVisible, ...bubble }: Props) {
  return (
    <Overlay kind="float" isVisible={isVisible} duration={200}>
      <Bubble {...bubble} />
    </Overlay>
  );
}

function Bubble({ anchorRef, text, side = 'above' }: Omit<Props, 'isVisible'>) {
  const styles = useStyles();
  const { progress } = usePresence();
  const { stageRef, anchor, stage } = useAnchor(anchorRef);
  const [size, setSize] = useState<{ width: number; height: number }>();

  // It lies above everything, so it must not follow an anchor that scrolls away under a header.
  const [firstY, setFirstY] = useState<number>();
  if (anchor && firstY === undefined) setFirstY(anchor.y);
  const hasScrolled = anchor && firstY !== undefined && Math.abs(anchor.y - firstY) > TAP_TARGET;

  const place =
    anchor &&
    stage &&
    size &&
    placeFloat(anchor, stage, { width: size.width, room: size.height, side, align: 'center' });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [side === 'above' ? 4 : -4, 0] });

  return (
    <View
      ref={stageRef}
      collapsable={false}
      style={[StyleSheet.absoluteFill, styles.stage, (!place || hasScrolled) && styles.unseen]}
    >
      <Animated.View
        role="tooltip"
        onLayout={event => setSize(event.nativeEvent.layout)}
        style={[styles.bubble, place, { opacity: progress, transform: [{ translateY }] }]}
      >
        <Text variant="info" color="background" style={styles.text}>
          {text}
        </Text>
      </Animated.View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  stage: { pointerEvents: 'none' },
  unseen: { opacity: 0 },
  bubble: {
    position: 'absolute',
    maxWidth: normalize(260),
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
    borderRadius: radii.md,
    backgroundColor: colors.text,
    pointerEvents: 'none',
  },
  text: { fontSize: normalize(12), lineHeight: normalize(17) },
}));
