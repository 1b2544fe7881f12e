import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getAnalyticsSelectedAccountsSelector } from '@/core/selectors';
import { normalize } from '@/foundation/theme';
import { AccountsFailed, Indicator, SocialNetworks } from '@/kit';
import { analyticsSelectAccount } from '../actions/account';

/** Chooses the analysed account. With none chosen, the whole workspace is analysed. */
export function AnalyticsSocialNetworkFilter() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(getAnalyticsSelectedAccountsSelector);
  const getAccountsLoading = useAppSelector(state => state.accounts.getAccountsLoading);

  // If there is only one account, it is chosen for the user. But only once: they may go on to the whole workspace.
  const haveArrived = useRef(false);
  useEffect(() => {
    const [first, second] = accounts ?? [];
    if (haveArrived.current || !first) return;
    haveArrived.current = true;
    if (!second && !first.selected) dispatch(analyticsSelectAccount(first));
  }, [accounts, dispatch]);

  if (getAccountsLoading) return <Indicator size={24} style={styles.strip} />;
  if (!accounts?.length) return <AccountsFailed />;
  return (
    <SocialNetworks
      orientation="horizontal"
      accounts={accounts}
      showLocked={false}
      onAccountSelect={account => dispatch(analyticsSelectAccount(account))}
    />
  );
}

const styles = StyleSheet.create({ strip: { height: normalize(72) } });
