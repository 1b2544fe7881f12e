import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';

/** What stands above the cards of a `CardList`, in line with them. */
export function ListHead({ children }: { children: ReactNode }) {
  return <View style={styles.head}>{children}</View>;
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: spacing.md, paddingTop: spacing.md, paddingBottom: spacing.sm, gap: spacing.xl },
});
