import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { normalize } from '../theme';

interface Props extends Pick<
  ComponentProps<typeof Svg>,
  'color' | 'fill' | 'stroke' | 'strokeWidth' | 'strokeLinecap' | 'strokeLinejoin'
> {
  size: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A square on the icons' grid of 24. */
export function Drawing({ size, style, children, ...ink }: Props) {
  const side = normalize(size);
  return (
    <Svg aria-hidden {...ink} width={side} height={side} viewBox="0 0 24 24" style={[styles.drawing, style]}>
      {children}
    </Svg>
  );
}

// Between two pixels, a browser would cut the edge off a disc that fills the square.
const styles = StyleSheet.create({ drawing: { flexShrink: 0, overflow: 'visible' } });
