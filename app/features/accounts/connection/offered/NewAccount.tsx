import { StyleSheet, View } from 'react-native';
import { accountPicture } from '@/foundation/rules/accounts';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { Account, Text } from '@/kit';
import { NewAccountControl, type NewAccountProps } from './NewAccountControl';

/** The row of one offered account. */
export function NewAccount(props: NewAccountProps) {
  const { account } = props.row;
  return (
    <View role="listitem" style={styles.row}>
      <Account
        isCaptioned
        account={{ name: account.name, provider: account.provider, picture: accountPicture(account) }}
      />
      <Text variant="tags" numberOfLines={1} style={sharedStyles.fill}>
        {account.name}
      </Text>
      <NewAccountControl {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: normalize(64),
    paddingHorizontal: spacing.xl,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
});
