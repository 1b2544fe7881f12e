import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { postsSelectAccount } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getSelectedAccountsSelector } from '@/core/selectors';
import { normalize } from '@/foundation/theme';
import { AccountsFailed, Indicator, SocialNetworks } from '@/kit';

/** The accounts to which the tab is narrowed. With none chosen it shows the posts of all. */
export function PostsSocialNetworkFilter() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(getSelectedAccountsSelector);
  const getAccountsLoading = useAppSelector(state => state.accounts.getAccountsLoading);
  const postsLoading = useAppSelector(state => state.posts.postsLoading);
  // The accounts are unlocked only after the posts have been painted, because that redraws every account.
  const wasLoading = useDeferredValue(postsLoading);

  if (getAccountsLoading) return <Indicator size={24} style={styles.strip} />;
  if (!accounts?.length) return <AccountsFailed />;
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
