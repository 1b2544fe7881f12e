import { StyleSheet, View } from 'react-native';
import { normalize, radii, TAP_TARGET } from '@/foundation/theme';
import { Touchable, type TouchableProps } from '../../base/Touchable';

interface Props extends Omit<TouchableProps, 'children' | 'style'> {
  /** A colour itself, not its name. */
  color: string;
  /** Draws a pale ring around a smaller dot. */
  selected: boolean;
}

export function ColorDot({ color, selected, ...control }: Props) {
  const fill = { backgroundColor: color };
  return (
    <Touchable {...control} style={styles.target}>
      <View style={[styles.dot, styles.ring, fill]} />
      <View style={[styles.dot, selected && styles.selected, fill]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: {
    width: TAP_TARGET,
    height: TAP_TARGET,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: normalize(20), height: normalize(20), borderRadius: radii.round },
  ring: { position: 'absolute', opacity: 0.3 },
  selected: { width: normalize(14), height: normalize(14) },
});
