import { useDeferredValue } from 'react';
import { postsSelectAccount } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getSelectedAccountsSelector } from '@/core/selectors';
import { AccountFilter } from '@/kit';

/** The accounts to which the tab is narrowed. With none chosen it shows the posts of all. */
export function PostsSocialNetworkFilter() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(getSelectedAccountsSelector);
  const postsLoading = useAppSelector(state => state.posts.postsLoading);
  // The accounts are unlocked only after the posts have been painted, because that redraws every account.
  const wasLoading = useDeferredValue(postsLoading);

  return (
    <AccountFilter
      accounts={accounts}
      isDisabled={postsLoading || wasLoading}
      onAccountSelect={account => dispatch(postsSelectAccount(account))}
    />
  );
}
