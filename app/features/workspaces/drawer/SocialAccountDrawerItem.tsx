import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { Account as AccountRecord } from '@/foundation/records';
import { sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { Account, accountLabel, AccountName, Indicator, Touchable } from '@/kit';

interface Props {
  item: AccountRecord;
  isDeleting: boolean;
  onPress: (account: AccountRecord) => void;
}

/** The whole row is its menu button. */
export function SocialAccountDrawerItem({ item, isDeleting, onPress }: Props) {
  const { translate } = useTranslation();
  if (isDeleting) return <Indicator size={20} style={styles.row} />;

  return (
    <Touchable
      aria-label={accountLabel({ account: item, showLocked: true }, translate)}
      aria-haspopup="dialog"
      feedback="highlight"
      onPress={() => onPress(item)}
      style={styles.row}
    >
      <View aria-hidden>
        <Account account={item} size={30} showProvider={false} showLocked />
      </View>
      <AccountName variant="tags" style={sharedStyles.fill}>
        {item.name}
      </AccountName>
      <Icon name="ellipsisVertical" size={18} color="placeholder" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: TAP_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
  },
});
