import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { Text } from '..';

interface Props {
  name: string;
  /** Side by side, wrapping. */
  inRow?: boolean;
  children: ReactNode;
}

/** One widget in its states. Tests find it as the group with its name. */
export function Specimen({ name, inRow, children }: Props) {
  return (
    <View role="group" aria-label={name} style={styles.specimen}>
      <Text variant="tags" color="textMuted">
        {name}
      </Text>
      <View style={[styles.states, inRow && styles.row]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  specimen: { gap: spacing.sm, marginBottom: spacing.sm },
  states: { gap: spacing.md },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
