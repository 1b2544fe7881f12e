import { StyleSheet } from 'react-native';
import { spacing } from '@/foundation/theme';
import { Divider } from '@/kit';

/** Between two groups of settings rows. */
export function GroupDivider() {
  return <Divider style={styles.divider} />;
}

const styles = StyleSheet.create({ divider: { marginVertical: spacing.sm } });
