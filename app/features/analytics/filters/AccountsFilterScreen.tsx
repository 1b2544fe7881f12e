import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getAnalyticsSelectedAccountsSelector } from '@/core/selectors';
import { useAccountSearch } from '@/features/composer-state';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { NoAccounts, Screen, Searchbar, SectionHead, SocialNetworks, useHeaderTitle } from '@/kit';
import { analyticsSelectAccount } from '../actions/account';

/** Chooses the analysed account at once. */
export function AccountsFilterScreen() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(getAnalyticsSelectedAccountsSelector);
  const [searchText, setSearchText] = useAccountSearch();

  useHeaderTitle('Accounts');

  return (
    <Screen avoidKeyboard>
      <View style={styles.head}>
        <Searchbar placeholder={AppStrings.NEW_POST_SEACH_ACCOUNTS} value={searchText} onChangeText={setSearchText} />
        <SectionHead small title={AppStrings.NEW_POST_ALL_ACCOUNTS} />
      </View>
      {accounts?.length ? (
        <SocialNetworks
          orientation="vertical"
          accounts={accounts}
          showLocked={false}
          searchAccountsValue={searchText}
          onAccountSelect={account => dispatch(analyticsSelectAccount(account))}
        />
      ) : (
        <NoAccounts isList />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: spacing.xl, paddingVertical: spacing.sm, gap: spacing.lg },
});
