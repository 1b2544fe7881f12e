import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getAnalyticsSelectedAccountsSelector } from '@/core/selectors';
import { AccountFilter } from '@/kit';
import { analyticsSelectAccount } from '../actions/account';

/** Chooses the analysed account. With none chosen, the whole workspace is analysed. */
export function AnalyticsSocialNetworkFilter() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(getAnalyticsSelectedAccountsSelector);

  // If there is only one account, it is chosen for the user. But only once: they may go on to the whole workspace.
  const haveArrived = useRef(false);
  useEffect(() => {
    const [first, second] = accounts ?? [];
    if (haveArrived.current || !first) return;
    haveArrived.current = true;
    if (!second && !first.selected) dispatch(analyticsSelectAccount(first));
  }, [accounts, dispatch]);

  return <AccountFilter accounts={accounts} onAccountSelect={account => dispatch(analyticsSelectAccount(account))} />;
}
