import { View } from 'react-native';
import { keepFocus } from '@/device/keepFocus';
import { isBrowser } from '@/device/platform';
import type { TextRange } from '@/device/types';
import type { Provider } from '@/foundation/records';
import { aiMode, type UnicodeType, unicodeTypes } from '@/foundation/tables/composer';
import { parse } from '@/foundation/text/doc';
import { spacing, themedStyles } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, useOverlay } from '@/kit';
import { useKeyboardHeight } from '@/kit/screen/keyboard';
import { AIAssist } from '../ai/AIAssist';
import { convertToUnicode, replaceSelection } from './restyle';

interface Props {
  /** The editor's value. */
  text: string | null | undefined;
  /** As the editor reports it. */
  selectedText: TextRange | null;
  selectedProviders: readonly Provider[];
  /** Gets the whole new value. */
  onConvertText: (text: string) => void;
}

/** Bold, Italic and Rephrase for a selection. Put it last in a view that stays above the keyboard. */
export function KeyboardAccessory({ text, selectedText, selectedProviders, onConvertText }: Props) {
  const styles = useStyles();
  // A browser doesn't report its keyboard. There the focus must do: without it, an editor reports no selection.
  const hasKeyboard = useKeyboardHeight() > 0 || isBrowser;
  const sheet = useOverlay<{ selection: TextRange; selected: string; isWhole: boolean }>();
  const value = text ?? '';

  const convert = (selection: TextRange, styleCode: UnicodeType) =>
    onConvertText(convertToUnicode(value, selection, styleCode));

  const onRephraseText = (selection: TextRange) => {
    const shown = parse(value).text;
    const selected = shown.slice(selection.start, selection.end);
    sheet.open({ selection, selected, isWhole: selected === shown });
  };

  return (
    <>
      {selectedText && hasKeyboard && (
        <View {...keepFocus} role="toolbar" style={styles.bar}>
          <Button
            buttonType="cancel"
            icon="bold"
            title={AppStrings.NEW_POST_BOLD}
            onPress={() => convert(selectedText, unicodeTypes.bold)}
            buttonStyle={styles.button}
          />
          <Button
            buttonType="cancel"
            icon="italic"
            title={AppStrings.NEW_POST_ITALIC}
            onPress={() => convert(selectedText, unicodeTypes.italic)}
            buttonStyle={styles.button}
          />
          <Button
            buttonType="cancel"
            icon="sparkles"
            title={AppStrings.NEW_POST_REPHRASE}
            onPress={() => onRephraseText(selectedText)}
            buttonStyle={styles.button}
          />
        </View>
      )}
      <AIAssist
        {...sheet.props}
        defaultMode={sheet.value?.isWhole ? aiMode.rephrase : aiMode.partialRephrase}
        defaultText={sheet.value?.selected}
        providers={selectedProviders}
        onAddToPost={result => sheet.value && onConvertText(replaceSelection(value, sheet.value.selection, result))}
      />
    </>
  );
}

const useStyles = themedStyles(colors => ({
  bar: { flexDirection: 'row', paddingHorizontal: spacing.sm, backgroundColor: colors.surface },
  button: { flexGrow: 1, flexShrink: 1, paddingHorizontal: spacing.sm },
}));
