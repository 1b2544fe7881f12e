import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing, themedStyles } from '@/foundation/theme';
import { Picture } from '@/kit';

/** The square at the top of a flush card. Its marks stand along its left edge, from top to bottom. */
export function CardPicture({ address, children }: { address: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.square}>
      <Picture source={address} recyclingKey={address} alt="" draggable={false} style={StyleSheet.absoluteFill} />
      <View style={styles.marks}>{children}</View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  square: { aspectRatio: 1, backgroundColor: colors.highlight },
  marks: { position: 'absolute', inset: spacing.sm, alignItems: 'flex-start', justifyContent: 'space-between' },
}));
