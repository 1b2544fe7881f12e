import type { Ref } from 'react';
import { StyleSheet, Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { isBrowser } from '@/device/platform';
import {
  badgeTextStyle,
  bodyTextStyle,
  buttonTextStyle,
  captionTextStyle,
  h1TextStyle,
  h2TextStyle,
  headingTextStyle,
  infoTextStyle,
  menuTextStyle,
  paragraphTextStyle,
  socialNamesTextStyle,
  subheadingTextStyle,
  tagsTextStyle,
  themedStyles,
  titleTextStyle,
  useTheme,
  type PaletteKey,
} from '@/foundation/theme';
import { withoutBlankLines } from '@/foundation/utils/text';
import { MAX_FONT_SCALE } from '@/i18n';

type TextVariant = keyof ReturnType<typeof useStyles>;

export interface TextProps extends NativeTextProps {
  variant?: TextVariant;
  color?: PaletteKey;
  align?: TextStyle['textAlign'];
  ref?: Ref<NativeText>;
}

/**
 * A text in one of the theme's styles, which a `LocalizedText` inside it inherits. With `numberOfLines` it is a
 * preview, and leaves out blank lines.
 */
export function Text({ variant = 'paragraph', color, align, style, children, ...rest }: TextProps) {
  const styles = useStyles();
  const colors = useTheme();
  const isPreview = Boolean(rest.numberOfLines) && typeof children === 'string';
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...rest}
      style={[asOnPhones, styles[variant], color && { color: colors[color] }, align && { textAlign: align }, style]}
    >
      {isPreview ? withoutBlankLines(children) : children}
    </NativeText>
  );
}

// In a row, a browser shrinks a text to fit, while a phone lets it run over the edge. Here the browser does as phones
// do: a text shrinks only if its style has `flex` or `flexShrink`, and then even below the width of its longest word.
const asOnPhones = isBrowser && StyleSheet.create({ text: { flexShrink: 0, minWidth: 0, maxWidth: '100%' } }).text;

const leaded = (style: TextStyle & { fontSize: number }, leading = 1.4) => ({
  ...style,
  lineHeight: Math.round(style.fontSize * leading),
});

const useStyles = themedStyles(colors => ({
  h1: { ...leaded(h1TextStyle(colors), 1.25), letterSpacing: -0.4 },
  heading: { ...leaded(headingTextStyle(colors), 1.3), letterSpacing: -0.3 },
  title: { ...leaded(titleTextStyle(colors), 1.3), letterSpacing: -0.2 },
  subheading: { ...leaded(subheadingTextStyle(colors), 1.35), letterSpacing: -0.2 },
  h2: leaded(h2TextStyle(colors)),
  menu: leaded(menuTextStyle(colors)),
  body: leaded(bodyTextStyle(colors)),
  button: leaded(buttonTextStyle(colors), 1.3),
  tags: leaded(tagsTextStyle(colors)),
  paragraph: leaded(paragraphTextStyle(colors), 1.45),
  caption: leaded(captionTextStyle(colors)),
  badge: leaded(badgeTextStyle(colors), 1.3),
  info: leaded(infoTextStyle(colors)),
  socialNames: { ...leaded(socialNamesTextStyle(colors)), color: colors.textMuted },
}));
