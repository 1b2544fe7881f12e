import { StyleSheet } from 'react-native';
import { spacing } from '@/foundation/theme';

export const layout = StyleSheet.create({
  /** A label or a switch, with what belongs to it below. */
  field: { gap: spacing.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  /** The content of a sheet, which has no margins of its own. */
  sheet: { paddingHorizontal: spacing.xl, paddingVertical: spacing.sm, gap: spacing.lg },
});
