import { useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { bodyTextStyle, normalize, radii, spacing, themedStyles, useTheme } from '@/foundation/theme';
import { MAX_FONT_SCALE, useTranslation, type TextKey } from '@/i18n';

interface Props extends Pick<TextInputProps, 'autoComplete' | 'autoFocus' | 'keyboardType'> {
  value: string | null;
  placeholder: TextKey;
  onChangeText: (text: string) => void;
  /** Called by the return key. */
  onSubmit: () => void;
}

/** The field of a step that asks for one thing only, which is usually pasted. */
export function EntryBox({ value, placeholder, onSubmit, ...passedOn }: Props) {
  const { translate } = useTranslation();
  const colors = useTheme();
  const styles = useStyles();
  const [isFocused, setIsFocused] = useState(false);

  return (
    <TextInput
      {...passedOn}
      aria-label={translate(placeholder)}
      value={value ?? ''}
      placeholder={translate(placeholder)}
      placeholderTextColor={colors.placeholder}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="go"
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      onSubmitEditing={() => onSubmit()}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={[styles.box, isFocused && styles.focused, value ? styles.filled : null]}
    />
  );
}

const useStyles = themedStyles(colors => ({
  box: {
    ...bodyTextStyle(colors),
    minHeight: normalize(54),
    paddingHorizontal: spacing.lg,
    borderWidth: 1.5,
    borderRadius: radii.lg,
    borderColor: colors.borderStrong,
    textAlign: 'center',
  },
  focused: { borderColor: colors.primary },
  filled: { borderColor: colors.secondary, backgroundColor: `${colors.platform100}4D` },
}));
