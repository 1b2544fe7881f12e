import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { keepFocus } from '@/device/keepFocus';
import { normalize, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, Indicator, Text } from '@/kit';

interface Props {
  loading?: boolean;
  maxHeight?: number;
  children?: ReactNode;
}

/** The card of what can be inserted. A press in it leaves the keyboard up and the caret where it is. */
export function SuggestionPanel({ loading, maxHeight = normalize(245), children }: Props) {
  const { translate } = useTranslation();
  return (
    <View {...keepFocus} style={styles.place}>
      <Card flush label={translate(AppStrings.NEW_POST_EDITOR_SUGGESTIONS)}>
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="always" style={{ maxHeight }}>
          {loading ? <Indicator size={20} style={styles.notice} /> : children}
        </ScrollView>
      </Card>
    </View>
  );
}

/** Says why there is no list. */
export function MentionsDefault({ text }: { text: ReactNode }) {
  return (
    <SuggestionPanel>
      <View style={styles.notice}>
        <Text role="status" color="textMuted" align="center">
          {text}
        </Text>
      </View>
    </SuggestionPanel>
  );
}

const styles = StyleSheet.create({
  place: { marginVertical: spacing.xs },
  notice: { minHeight: normalize(50), justifyContent: 'center', padding: spacing.md },
});
