import { StyleSheet, View } from 'react-native';
import { Flag } from '@/foundation/icons';
import type { SupportedLanguage } from '@/foundation/tables/interfaceLanguages';
import { spacing } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { Text } from '../base/Text';

export function LanguageItem({ language }: { language: SupportedLanguage }) {
  const { translate } = useTranslation();
  return (
    <View style={styles.row}>
      <Flag language={language.locale} />
      <Text variant="body">{translate(language.name)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md } });
