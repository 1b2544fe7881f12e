import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { useAccountSearch } from '@/features/composer-state';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Divider, Screen, Searchbar } from '@/kit';
import { Groups } from './Groups';
import { NewPostSocialNetworks } from './NewPostSocialNetworks';
import { SocialAccountSelectionActions } from './SocialAccountSelectionActions';

/** Every choice changes the post at once. */
export function SocialAccountsScreen() {
  const [search, setSearch] = useAccountSearch();
  const hasAccounts = useAppSelector(state => state.accounts.accounts.length > 0);

  return (
    <Screen avoidKeyboard>
      {hasAccounts && (
        <>
          <View style={styles.head}>
            <Groups />
            <Searchbar
              placeholder={AppStrings.NEW_POST_SEACH_ACCOUNTS}
              value={search}
              onChangeText={setSearch}
              style={styles.search}
            />
            <SocialAccountSelectionActions />
          </View>
          <Divider />
        </>
      )}
      <NewPostSocialNetworks orientation="vertical" />
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { paddingTop: spacing.md, paddingBottom: spacing.xs, gap: spacing.sm },
  search: { marginHorizontal: spacing.xl },
});
