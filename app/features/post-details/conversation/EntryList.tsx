import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { EmptyPlaceholder, FailedState, Indicator, Text } from '@/kit';

interface Props {
  list: { isLoading: boolean; failure: string | undefined; reload: () => unknown };
  loadingText: TextKey;
  emptyText: TextKey;
  children: ReactNode[];
}

/** The rows of notes or comments, or why they are not there. */
export function EntryList({ list, loadingText, emptyText, children }: Props) {
  const { translate } = useTranslation();

  if (list.isLoading) {
    return (
      <View role="status" style={styles.loading}>
        <Indicator size={20} />
        <Text color="textMuted">{translate(loadingText)}</Text>
      </View>
    );
  }

  return (
    <>
      {children.length > 0 && <View style={styles.rows}>{children}</View>}
      {list.failure ? <FailedState compact message={list.failure} onRetry={list.reload} /> : null}
      {children.length === 0 && !list.failure && (
        <EmptyPlaceholder compact icon="messageCircle" description={emptyText} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', gap: spacing.sm, padding: spacing.lg },
  rows: { gap: spacing.md },
});
