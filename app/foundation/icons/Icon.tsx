import { createElement, type ElementType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Ellipse, Line, Path, Polyline, Rect } from 'react-native-svg';
import { useTheme, type PaletteKey } from '../theme';
import { brandPaths, type BrandName } from './brandPaths';
import { Drawing } from './Drawing';
import * as glyphs from './glyphs';

type GlyphName = keyof typeof glyphs;

/** A Lucide icon in camel case, or a brand's outline in one colour. */
export type IconName = GlyphName | BrandName;

const glyphByName: Record<GlyphName, (typeof glyphs)['x']> = glyphs;
const shapes: Record<string, ElementType> = {
  circle: Circle,
  ellipse: Ellipse,
  line: Line,
  path: Path,
  polyline: Polyline,
  rect: Rect,
};
const isBrand = (name: IconName): name is BrandName => name in brandPaths;

export interface IconProps {
  name: IconName;
  /** In design points. */
  size?: number;
  color?: PaletteKey;
  /** Fills the outline: a favourite's star, a liked heart. */
  filled?: boolean;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** Screen readers skip it: the name belongs on the control or the view around it. */
export function Icon({ name, size = 20, color = 'text', filled, strokeWidth = 1.9, style }: IconProps) {
  const ink = useTheme()[color];

  if (isBrand(name)) {
    return (
      <Drawing size={size} style={style}>
        <Path d={brandPaths[name]} fill={ink} />
      </Drawing>
    );
  }

  return (
    <Drawing
      size={size}
      fill={filled ? ink : 'none'}
      stroke={ink}
      // For dots, which some icons fill with `currentColor`.
      color={ink}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={style}
    >
      {glyphByName[name].node.map(([shape, form]) => createElement(shapes[shape]!, form))}
    </Drawing>
  );
}
