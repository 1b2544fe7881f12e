import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { Provider } from '@/foundation/records';
import type { Suggestion } from '@/foundation/text/doc';
import { spacing, TAP_TARGET } from '@/foundation/theme';
import { Text, Touchable } from '@/kit';
import { getShortcodes } from './rules';
import { SuggestionPanel } from './SuggestionPanel';

interface Props {
  keyword: string;
  /** Without one, the version of the post that is being edited. */
  provider?: Provider;
  onSuggestionPress: (suggestion: Suggestion) => void;
}

export function ShortcodeSuggestions({ keyword, provider, onSuggestionPress }: Props) {
  const selectedAccounts = useAppSelector(state => state.newPost.selectedAccounts);
  const customizingProvider = useAppSelector(state => state.newPost.customizingProvider);
  const accounts = useAppSelector(state => state.accounts.accounts);
  const shortcodes = getShortcodes(keyword, provider ?? customizingProvider, selectedAccounts, accounts ?? []);

  if (shortcodes.length === 0) return null;
  return (
    <SuggestionPanel>
      {shortcodes.map(shortcode => (
        <ShortcodeSuggestion key={shortcode.id} shortcode={shortcode} suggestionPress={onSuggestionPress} />
      ))}
    </SuggestionPanel>
  );
}

function ShortcodeSuggestion(props: { shortcode: Suggestion; suggestionPress: Props['onSuggestionPress'] }) {
  return (
    <Touchable feedback="highlight" onPress={() => props.suggestionPress(props.shortcode)} style={styles.row}>
      <Text variant="tags" numberOfLines={1}>
        {props.shortcode.id}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: TAP_TARGET, paddingHorizontal: spacing.lg, justifyContent: 'center' },
});
