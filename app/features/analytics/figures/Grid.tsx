import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalize, spacing } from '@/foundation/theme';
import { useColumn } from '@/kit';

/** The width of the longest word in a title, "Interaktionsrate", at the normal text size. */
const LONGEST_WORD = normalize(98);
/** The rest of a cell's width: what stands beside that word, and half of the screen's margins. */
const AROUND = normalize(76);

/**
 * Two cards to a row, or one where a title would be torn. The cells have a fixed share of the width, so a list inside
 * one draws only what is seen.
 */
export function Grid({ children }: { children: ReactNode }) {
  const { width, fontScale } = useColumn();
  const isNarrow = width / 2 < AROUND + LONGEST_WORD * fontScale;
  return (
    <View style={styles.grid}>
      {Children.map(children, child => child && <View style={[styles.cell, isNarrow && styles.wide]}>{child}</View>)}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -spacing.md / 2 },
  cell: { width: '50%', padding: spacing.md / 2 },
  wide: { width: '100%' },
});
