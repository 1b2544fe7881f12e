import type { ElementType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { normalize, useTheme, type PaletteKey } from '../theme';
import { brandPaths, type BrandName } from './brandPaths';
import { Drawing } from './Drawing';
import * as glyphs from './glyphs';

type GlyphName = keyof typeof glyphs;

/** A Lucide icon in camel case, or a brand's outline in one colour. */
export type IconName = GlyphName | BrandName;

const glyphByName: Record<GlyphName, ElementType> = glyphs;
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

  const Glyph = glyphByName[name];
  return (
    <Glyph
      aria-hidden
      size={normalize(size)}
      color={ink}
      fill={filled ? ink : 'none'}
      strokeWidth={strokeWidth}
      style={[{ flexShrink: 0 }, style]}
    />
  );
}
