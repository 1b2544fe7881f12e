import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FONT_SEMI_BOLD, spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text } from '@/kit';

interface Props {
  title: TextKey;
  /** Translated. */
  description?: string;
  /** A button beside the texts. Where that would squeeze them, it goes below. */
  action?: ReactNode;
  children?: ReactNode;
}

export function Section({ title, description, action, children }: Props) {
  const { translate } = useTranslation();
  return (
    <View role="group" aria-label={translate(title)} style={styles.section}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text role="heading" variant="body" style={FONT_SEMI_BOLD}>
            {translate(title)}
          </Text>
          {description ? <Text color="textMuted">{description}</Text> : null}
        </View>
        {action}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.sm },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.md },
  texts: { flexGrow: 1, flexBasis: '60%', gap: spacing.xs },
});
