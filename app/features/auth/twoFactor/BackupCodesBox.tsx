import { StyleSheet } from 'react-native';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, Text } from '@/kit';

interface Props {
  codes: readonly string[];
  onCopy: () => unknown;
}

export function BackupCodesBox({ codes, onCopy }: Props) {
  const { translate } = useTranslation();
  return (
    <Card
      kind="quiet"
      flush
      label={`${translate(AppStrings.PLACEHOLDERS_COPY)}: ${codes.join(', ')}`}
      onPress={onCopy}
      style={styles.box}
    >
      {codes.map(code => (
        <Text key={code} variant="menu" align="center" style={styles.code}>
          {code}
        </Text>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: spacing.md },
  code: { width: '50%', padding: spacing.xs, fontVariant: ['tabular-nums'], letterSpacing: 0.5 },
});
