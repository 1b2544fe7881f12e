import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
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
    <Svg aria-hidden {...ink} width={side} height={side} viewBox="0 0 24 24" style={[{ flexShrink: 0 }, style]}>
      {children}
    </Svg>
  );
}
