import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { themedStyles } from '@/foundation/theme';
import { noStop } from '../base/noStop';
import { useColumn } from './useColumn';

interface Props {
  /** A click in the margins of a wide browser window. */
  onPressBeside: () => void;
  children: ReactNode;
}

/** Wraps the whole app. Its children stay mounted at every width, so that resizing the window closes nothing. */
export function Column({ onPressBeside, children }: Props) {
  const styles = useStyles();
  const { width, left } = useColumn();
  const isCentred = left > 0;
  return (
    <View style={[styles.window, isCentred && styles.desk]}>
      {isCentred && <Pressable {...noStop} onPress={onPressBeside} style={styles.margins} />}
      {/* Android can lose a view that it has flattened when that view's properties change. */}
      <View collapsable={false} style={[styles.column, isCentred && [styles.lifted, { width, marginLeft: left }]]}>
        {children}
      </View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  window: { flex: 1 },
  desk: { backgroundColor: colors.desk },
  margins: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  // Screens slide in from beyond its edges.
  column: { flex: 1, overflow: 'hidden' },
  lifted: {
    backgroundColor: colors.background,
    boxShadow: `0 0 0 1px ${colors.border}, 0 0 48px ${colors.cardShadow}`,
  },
}));
