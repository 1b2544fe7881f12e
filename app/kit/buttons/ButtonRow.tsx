import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';

/** Two buttons side by side, the main one last. Where their labels don't fit they stack, the main one on top. */
export function ButtonRow({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>{Children.map(children, child => child && <View style={styles.cell}>{child}</View>)}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: spacing.sm },
  cell: { flexGrow: 1, minWidth: '45%', maxWidth: '100%' },
});
