import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { sharedStyles, spacing } from '@/foundation/theme';
import { Text, type TextProps } from '@/kit';

export function IconLine({ icon, ...text }: TextProps & { icon: IconName }) {
  return (
    <View style={styles.line}>
      <Icon name={icon} size={18} color="textMuted" />
      <Text {...text} style={sharedStyles.fill} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm } });
