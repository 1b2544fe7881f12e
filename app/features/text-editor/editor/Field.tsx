import { ColoredField } from '@/device/coloredField';
import type { ColoredFieldProps, FieldLook } from '@/device/types';
import { bodyTextStyle, normalize, spacing, themeColors, useTheme, type Palette } from '@/foundation/theme';
import { MAX_FONT_SCALE } from '@/i18n';
import { paint, type Painting } from '../model/paint';

function lookOf(colors: Palette): FieldLook {
  const font = bodyTextStyle(colors);
  return {
    font: { ...font, lineHeight: Math.round(font.fontSize * 1.45) },
    maxFontScale: MAX_FONT_SCALE,
    paddingVertical: spacing.sm + normalize(3),
    placeholderColor: colors.placeholder,
    inks: {
      ai: { color: colors.text, backgroundColor: colors === themeColors.dark ? colors.platform900 : colors.platform50 },
      mention: { color: colors.link },
      shortcode: { color: colors.link, backgroundColor: colors.blue50 },
      link: { color: colors.link },
      excess: { color: colors.errorText, backgroundColor: colors.errorSoft },
      hashtag: { color: colors.link },
    },
  };
}

/** The platform's field in the app's letters and colours. */
export function Field(props: Omit<ColoredFieldProps<Painting>, 'paint' | 'look'>) {
  const colors = useTheme();
  return <ColoredField {...props} paint={paint} look={lookOf(colors)} />;
}
