import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';

/** Two cards to a row. The cells have a fixed share of the width, so a list inside one draws only what is seen. */
export function Grid({ children }: { children: ReactNode }) {
  return (
    <View style={styles.grid}>
      {Children.map(children, child => child && <View style={styles.cell}>{child}</View>)}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -spacing.md / 2 },
  cell: { width: '50%', padding: spacing.md / 2 },
});
