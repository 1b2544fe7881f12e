import { useRef, useState } from 'react';
import { TextInput, View, type StyleProp, type ViewStyle } from 'react-native';
import { isBrowser } from '@/device/platform';
import { Icon } from '@/foundation/icons';
import { bodyTextStyle, normalize, radii, spacing, TAP_TARGET, themedStyles, useTheme } from '@/foundation/theme';
import { AppStrings, MAX_FONT_SCALE, useTranslation, type TextKey } from '@/i18n';
import { IconButton } from '../buttons/IconButton';
import { Indicator } from '../notices/Indicator';

export interface SearchbarProps {
  /** Also the field's name for screen readers. */
  placeholder: TextKey;
  value: string | undefined;
  onChangeText: (text: string) => void;
  /** Gets the empty text when the clear icon is pressed. Without it, `onChangeText` does. */
  onClearPress?: (text: string) => void;
  loading?: boolean;
  autoFocus?: boolean;
  /** Also called when a touch begins on a field that already has the focus, so one tap may call it twice. */
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Searchbar(props: SearchbarProps) {
  const { value = '', onChangeText, onClearPress = onChangeText, onFocus, onBlur } = props;
  const { translate } = useTranslation();
  const colors = useTheme();
  const styles = useStyles();
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const placeholder = translate(props.placeholder);

  return (
    <View style={[styles.bar, isFocused && styles.focused, props.style]}>
      <TextInput
        ref={input}
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.placeholder}
        value={value}
        onChangeText={onChangeText}
        onPointerDown={() => isFocused && onFocus?.()}
        onPressIn={() => isFocused && onFocus?.()}
        onFocus={() => {
          setIsFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          onBlur?.();
        }}
        autoFocus={props.autoFocus}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="search"
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={styles.input}
      />
      <View style={styles.lead}>
        {props.loading ? <Indicator size={18} /> : <Icon name="search" size={18} color="placeholder" />}
      </View>
      {value !== '' && (
        <IconButton
          icon="x"
          size={16}
          color="placeholder"
          label={translate(AppStrings.APP_CLEAR_SEARCH)}
          onPress={() => {
            // The button disappears with the text, and the keyboard's focus would be lost with it.
            if (isBrowser) input.current?.focus();
            onClearPress('');
          }}
        />
      )}
    </View>
  );
}

const LEAD_WIDTH = normalize(40);

const useStyles = themedStyles(colors => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radii.md,
    borderWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  focused: { borderColor: colors.link },
  // Over the field's padding, so that a tap on the icon lands in the field.
  lead: { position: 'absolute', left: 0, width: LEAD_WIDTH, alignItems: 'center', pointerEvents: 'none' },
  input: {
    ...bodyTextStyle(colors),
    flex: 1,
    minWidth: 0,
    minHeight: TAP_TARGET,
    paddingVertical: 0,
    paddingLeft: LEAD_WIDTH,
    paddingRight: spacing.xs,
  },
}));
