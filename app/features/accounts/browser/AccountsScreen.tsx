import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { accountProviders } from '@/foundation/tables/accountLists';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, Chip, NoAccounts, Screen, Strip, type RouteProps } from '@/kit';
import { PagedList } from '@/kit/list';
import { AccountTile } from './AccountTile';

/** The workspace's accounts as a grid, by network. */
export function AccountsScreen({ navigation }: RouteProps<'AccountsScreen'>) {
  const { translate } = useTranslation();
  const accounts = useAppSelector(state => state.accounts.accounts);
  // A filter holds only for the list on which it was set.
  const [filter, setFilter] = useState({ name: accountProviders[0].name, accounts });
  const selected = filter.accounts === accounts ? filter.name : 'all';

  return (
    <Screen>
      <Button
        title={AppStrings.ACCOUNTS_ADD_NEW_ACCOUNT}
        onPress={() => navigation.navigate('SelectAccountProviderScreen')}
        buttonStyle={styles.add}
      />
      <Strip contentContainerStyle={styles.chips}>
        {accountProviders.map(({ name, title }) => (
          <Chip
            key={name}
            text={name === 'all' ? translate(AppStrings.EXPLORE_ALL) : title}
            selected={name === selected}
            isFilter
            onPress={() => setFilter({ name, accounts })}
          />
        ))}
      </Strip>
      <PagedList
        key={selected}
        items={accounts.filter(({ provider }) => selected === 'all' || provider === selected)}
        keyOf={account => account.id}
        columns={2}
        gap={spacing.xl}
        empty={accounts.length === 0 ? <NoAccounts isList isPlain /> : undefined}
        renderItem={account => (
          <AccountTile account={account} onPress={() => navigation.navigate('AccountProfileScreen', { account })} />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  add: { marginHorizontal: spacing.xl, marginVertical: spacing.md },
  chips: { paddingHorizontal: spacing.xl, gap: spacing.sm },
});
