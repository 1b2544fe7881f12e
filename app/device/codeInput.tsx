import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { onTextCopied } from './clipboard';

interface CodeInputProps {
  length: number;
  value: string;
  /** Gets the characters without the blanks by which authenticator apps group them. */
  onChange: (code: string) => void;
  /** The return key. */
  onSubmit: () => void;
  /** The accessible name. */
  label: string;
  autoFocus?: boolean;
  /** `active` marks the cell that the next digit goes into. */
  renderCell: (digit: string, active: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** One real field lies unseen over the drawn cells, so that pasting and the system's code suggestions work. */
export function CodeInput({ length, value, onChange, onSubmit, label, autoFocus, renderCell, style }: CodeInputProps) {
  const [focused, setFocused] = useState(false);
  const activeIndex = focused ? Math.min(value.length, length - 1) : undefined;

  const takeCopied = useEffectEvent((text: string) => {
    if (withoutBlanks(text).length === length) onChange(withoutBlanks(text));
  });
  useEffect(() => onTextCopied(text => takeCopied(text)), []);

  function takeEdited(text: string) {
    const code = withoutBlanks(text);
    // A whole code that is pasted after an older one takes its place.
    const isWholeCode = code.startsWith(value) && code.length === value.length + length;
    onChange(isWholeCode ? code.slice(-length) : code.slice(0, length));
  }

  return (
    <View style={[styles.row, style]}>
      {Array.from({ length }, (_, index) => (
        <View key={index} aria-hidden style={styles.cell}>
          {renderCell(value.charAt(index), index === activeIndex)}
        </View>
      ))}
      <TextInput
        aria-label={label}
        value={value}
        // Not `maxLength`: that would cut "123 456" before the blank is taken out.
        onChangeText={takeEdited}
        onSubmitEditing={() => onSubmit()}
        blurOnSubmit={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoFocus={autoFocus}
        inputMode="numeric"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        style={[StyleSheet.absoluteFill, styles.field]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
  // iOS gives no touches to a view that is any fainter.
  field: { opacity: 0.02, color: 'transparent', fontSize: 16 },
});
