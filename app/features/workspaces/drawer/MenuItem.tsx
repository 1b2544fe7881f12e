import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text, Touchable } from '@/kit';

interface Props {
  title: TextKey;
  icon: IconName;
  onPress: () => void;
}

export function MenuItem({ title, icon, onPress }: Props) {
  const { translate } = useTranslation();
  return (
    <Touchable feedback="highlight" onPress={onPress} style={styles.row}>
      <Icon name={icon} size={20} color="textMuted" style={styles.icon} />
      <Text variant="menu" style={sharedStyles.fill}>
        {translate(title)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: TAP_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  icon: { marginHorizontal: spacing.sm },
});
