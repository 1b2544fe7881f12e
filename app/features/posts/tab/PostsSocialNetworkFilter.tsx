import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAccounts } from '@/core/actions/accounts';
import { postsSelectAccount } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getSelectedAccountsSelector } from '@/core/selectors';
import { normalize } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { FailedState, Indicator, SocialNetworks } from '@/kit';

/** The accounts to which the tab is narrowed. With none chosen it shows the posts of all. */
export function PostsSocialNetworkFilter() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(getSelectedAccountsSelector);
  const { translate } = useTranslation();
  const { getAccountsLoading, hasLoadFailed } = useAppSelector(state => state.accounts);
  const postsLoading = useAppSelector(state => state.posts.postsLoading);
  // The posts are painted first: unlocking draws every account anew.
  const wasLoading = useDeferredValue(postsLoading);

  if (getAccountsLoading) return <Indicator size={24} style={styles.strip} />;
  if (!accounts?.length) {
    if (!hasLoadFailed) return null;
    return (
      <View>
        <FailedState
          compact
          message={translate(AppStrings.APP_REQUEST_FAILED)}
          onRetry={() => dispatch(getAccounts())}
        />
      </View>
    );
  }
  return (
    <SocialNetworks
      orientation="horizontal"
      accounts={accounts}
      showLocked={false}
      isDisabled={postsLoading || wasLoading}
      onAccountSelect={account => dispatch(postsSelectAccount(account))}
    />
  );
}

const styles = StyleSheet.create({ strip: { height: normalize(72) } });
