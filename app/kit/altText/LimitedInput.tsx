import { useState } from 'react';
import { View } from 'react-native';
import { ColoredField } from '@/device/coloredField';
import type { ColoredRun, FieldLook } from '@/device/types';
import { bodyTextStyle, normalize, radii, spacing, themedStyles, useTheme, type Palette } from '@/foundation/theme';
import { MAX_FONT_SCALE } from '@/i18n';

interface Props {
  /** The initial text, and from then on the one that `onChangeText` has reported. */
  value: string;
  limit: number;
  /** Translated, as is the placeholder. */
  label: string;
  placeholder: string;
  onChangeText: (text: string) => void;
}

/** A field of several lines that marks what goes beyond its limit, but doesn't refuse it. */
export function LimitedInput({ value, limit, label, placeholder, onChangeText }: Props) {
  const colors = useTheme();
  const styles = useStyles();
  const [isFocused, setIsFocused] = useState(false);
  const [written] = useState({ text: value, selection: { start: value.length, end: value.length } });

  return (
    <View style={[styles.box, isFocused && styles.focused]}>
      <ColoredField
        written={written}
        paint={paintExcess}
        // The field paints anew when this changes.
        painting={{ limit, length: value.length }}
        look={lookOf(colors)}
        label={label}
        placeholder={placeholder}
        minHeight={normalize(120)}
        // The height that an open keyboard leaves on a small phone.
        maxHeight={normalize(200)}
        onChange={text => onChangeText(text)}
        onSelect={ignore}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </View>
  );
}

const ignore = () => {};

function paintExcess(text: string, { limit }: { limit: number }): ColoredRun[] {
  'worklet';
  // An emoji that lies across the limit is marked whole: its halves can't be drawn apart.
  const start = (text.codePointAt(limit - 1) ?? 0) > 0xffff ? limit - 1 : limit;
  return text.length > limit ? [{ ink: 'excess', start, end: text.length }] : [];
}

function lookOf(colors: Palette): FieldLook {
  const font = bodyTextStyle(colors);
  const accent = { color: colors.link };
  const excess = { color: colors.errorText, backgroundColor: colors.errorSoft };
  return {
    font: { ...font, lineHeight: Math.round(font.fontSize * 1.4) },
    maxFontScale: MAX_FONT_SCALE,
    paddingVertical: spacing.md,
    placeholderColor: colors.placeholder,
    inks: { ai: accent, mention: accent, shortcode: accent, link: accent, hashtag: accent, excess },
  };
}

const useStyles = themedStyles(colors => ({
  box: { paddingHorizontal: spacing.md, borderWidth: 1, borderColor: colors.borderStrong, borderRadius: radii.md },
  focused: { borderColor: colors.primary },
}));
