import { StyleSheet } from 'react-native';
import { spacing, useTheme } from '@/foundation/theme';
import { AppStrings, LocalizedText } from '@/i18n';
import { FormScreen, Text } from '@/kit';
import { freeTools } from './tools';
import { ToolsItem } from './ToolsItem';

export function ToolsScreen() {
  const colors = useTheme();
  return (
    <FormScreen style={styles.cards}>
      <Text color="textMuted" align="center" style={styles.header}>
        <LocalizedText textKey={AppStrings.TOOLS_TOOLS_HEADER} components={{ bold: <Text variant="tags" /> }} />
      </Text>
      {freeTools(colors).map(tool => (
        <ToolsItem key={tool.type} tool={tool} />
      ))}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ cards: { gap: spacing.md }, header: { marginBottom: spacing.md } });
