import { useId, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import {
  TextInput as NativeTextInput,
  StyleSheet,
  View,
  type TextInputProps as NativeProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { bodyTextStyle, normalize, radii, sharedStyles, spacing, themedStyles, useTheme } from '@/foundation/theme';
import { MAX_FONT_SCALE, useTranslation, type TextKey, type TextValues } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';
import { FIELD_HEIGHT } from './fieldHeight';
import { FieldNotes } from './FieldNotes';
import { FloatingLabel } from './FloatingLabel';

/** For a form that validates on submit. */
export interface TextInputHandle {
  handleValidation: (text: string) => boolean;
  setIsValid: (isValid: boolean) => void;
}

type PassedOn =
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'autoFocus'
  | 'editable'
  | 'keyboardType'
  | 'multiline'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'textContentType';

export interface TextInputProps extends Pick<NativeProps, PassedOn> {
  value: string | null | undefined;
  onChangeText?: (text: string) => void;
  /** The floating label. */
  title?: TextKey;
  placeholder?: TextKey;
  placeholderOptions?: TextValues;
  /** The name for screen readers, translated. Without it, the `title` or the `placeholder` is the name. */
  label?: string;
  /** The text is valid when this matches anywhere in it. */
  pattern?: RegExp | string;
  /** Translated. Shows while the field is in error. */
  errorMessage?: string;
  onValidation?: (isValid: boolean) => void;
  /** Typing does not validate: the caller does, through `childRef`. */
  handleErrorOnSubmit?: boolean;
  childRef?: Ref<TextInputHandle>;
  /** The caller's own verdict. It counts only while there is a text. */
  isInputValid?: boolean;
  charactersLimit?: number;
  showCharacterLimit?: boolean;
  /** Translated. */
  helperText?: string;
  /** Makes the field a button that shows its value and never raises the keyboard: for opening a picker. */
  onPress?: PressHandler;
  mode?: 'outlined' | 'flat';
  /** An `Icon` or an `IconButton`. */
  left?: ReactNode;
  right?: ReactNode;
  /** The return key leaves the field, unless it says "next" (then move the focus on) or "default" (a new line). */
  onSubmitEditing?: (text: string) => void;
  onFocused?: () => void;
  onBlured?: () => void;
  inputRef?: Ref<NativeTextInput>;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

export function TextInput(props: TextInputProps) {
  const {
    value,
    onChangeText,
    title,
    placeholder,
    placeholderOptions,
    label,
    pattern,
    errorMessage,
    onValidation,
    handleErrorOnSubmit,
    childRef,
    isInputValid = true,
    charactersLimit,
    showCharacterLimit = true,
    helperText,
    onPress,
    mode = 'outlined',
    left,
    right,
    onSubmitEditing,
    onFocused,
    onBlured,
    inputRef,
    style,
    inputStyle,
    ...passedOn
  } = props;
  const { translate } = useTranslation();
  const colors = useTheme();
  const styles = useStyles();
  const errorId = useId();
  const [isValid, setIsValid] = useState(true);
  const [isFocused, setIsFocused] = useState(false);

  const handleValidation = (text: string) => pattern === undefined || text.search(pattern) >= 0;
  useImperativeHandle(childRef, () => ({ handleValidation, setIsValid }));

  const handleChange = (next: string) => {
    if (!handleErrorOnSubmit) {
      const verdict = handleValidation(next);
      setIsValid(verdict);
      onValidation?.(verdict);
    }
    onChangeText?.(next);
  };

  const text = value ?? '';
  const titleText = title ? translate(title) : '';
  const placeholderText = placeholder ? translate(placeholder, placeholderOptions) : '';
  const name = label ?? (titleText || placeholderText);
  const isRaised = isFocused || text !== '';
  const hint = isRaised || !title ? placeholderText : '';
  const isInError = !isValid || (!isInputValid && text !== '');
  const error = isInError ? errorMessage : undefined;
  const isReadOnly = passedOn.editable === false && !onPress;
  const hasCounter = charactersLimit !== undefined && showCharacterLimit;
  const Box = onPress ? Touchable : View;

  return (
    <View style={[title && styles.belowLabel, style]}>
      <Box
        {...(onPress && { onPress, 'aria-label': text ? `${name}: ${text}` : name })}
        style={[styles.box, mode === 'outlined' && styles.rounded]}
      >
        {/* A view of its own, so that the thicker line of the focus moves nothing. */}
        <View
          style={[
            StyleSheet.absoluteFill,
            styles.line,
            mode === 'outlined'
              ? [styles.rounded, { borderWidth: isFocused ? 2 : 1 }]
              : { borderBottomWidth: isFocused ? 2 : 1 },
            isReadOnly && styles.readOnlyLine,
            isFocused && styles.focusedLine,
            isInError && styles.errorLine,
          ]}
        />
        {left ? <View style={[styles.adornment, styles.left]}>{left}</View> : null}
        <View style={styles.middle}>
          {onPress ? (
            <Text
              variant="body"
              color={text ? 'text' : 'placeholder'}
              numberOfLines={1}
              style={[styles.shownValue, inputStyle]}
            >
              {text || hint}
            </Text>
          ) : (
            <NativeTextInput
              autoComplete="off"
              autoCorrect={false}
              returnKeyType="done"
              {...passedOn}
              ref={inputRef}
              aria-label={name}
              aria-invalid={isInError}
              aria-describedby={error ? errorId : undefined}
              accessibilityHint={error}
              value={text}
              placeholder={hint}
              placeholderTextColor={colors.placeholder}
              maxLength={charactersLimit}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              // The browser doesn't know its successor, `submitBehavior`.
              blurOnSubmit={passedOn.returnKeyType !== 'next' && passedOn.returnKeyType !== 'default'}
              onChangeText={handleChange}
              onSubmitEditing={() => onSubmitEditing?.(text)}
              onFocus={() => {
                setIsFocused(true);
                onFocused?.();
              }}
              onBlur={() => {
                setIsFocused(false);
                onBlured?.();
              }}
              style={[
                styles.input,
                passedOn.multiline && styles.multiline,
                isReadOnly && styles.readOnlyText,
                inputStyle,
              ]}
            />
          )}
          {title && (
            <FloatingLabel
              text={titleText}
              color={isInError ? 'errorText' : isFocused ? 'link' : 'placeholder'}
              isRaised={isRaised}
              cutsOutline={mode === 'outlined'}
            />
          )}
        </View>
        {right ? <View style={styles.adornment}>{right}</View> : null}
      </Box>
      {/* The counter's line stays without the focus too: otherwise a button below would move away from a press. */}
      {error || hasCounter || helperText ? (
        <FieldNotes
          errorId={errorId}
          error={error}
          counter={hasCounter && isFocused ? `${text.length}/${charactersLimit}` : undefined}
          helperText={helperText}
        />
      ) : null}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  belowLabel: { paddingTop: spacing.xs },
  box: { flexDirection: 'row', minHeight: FIELD_HEIGHT, backgroundColor: colors.background },
  rounded: { borderRadius: radii.md },
  line: { borderColor: colors.borderStrong, pointerEvents: 'none' },
  readOnlyLine: { borderColor: colors.border },
  focusedLine: { borderColor: colors.primary },
  errorLine: { borderColor: colors.red500 },
  adornment: { minWidth: normalize(44), height: FIELD_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  left: { marginRight: -spacing.md },
  middle: { ...sharedStyles.fill, justifyContent: 'center' },
  input: { ...bodyTextStyle(colors), minHeight: FIELD_HEIGHT, paddingVertical: 0, paddingHorizontal: spacing.md },
  multiline: {
    minHeight: normalize(104),
    maxHeight: normalize(200),
    paddingTop: normalize(14),
    paddingBottom: spacing.md,
    textAlignVertical: 'top',
  },
  readOnlyText: { color: colors.textMuted },
  shownValue: { paddingHorizontal: spacing.md },
}));
