import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { SectionHead } from '@/kit';

interface Props {
  title: TextKey;
  /** Translated. */
  description?: string;
  /** A small button beside the texts. */
  action?: ReactNode;
  children?: ReactNode;
}

export function Section({ title, description, action, children }: Props) {
  const { translate } = useTranslation();
  return (
    <View role="group" aria-label={translate(title)} style={styles.section}>
      <SectionHead small noTranslation title={translate(title)} description={description}>
        {action}
      </SectionHead>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: spacing.sm } });
