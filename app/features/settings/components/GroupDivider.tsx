import { StyleSheet } from 'react-native';
import { Divider } from '@/foundation/kit';
import { spacing } from '@/foundation/theme';

/** Between two groups of settings rows. */
export function GroupDivider() {
  return <Divider style={styles.divider} />;
}

const styles = StyleSheet.create({ divider: { marginVertical: spacing.sm } });
