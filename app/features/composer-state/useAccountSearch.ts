import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { updateSearchAccounts } from './actions/accounts';

/** The text by which a screen filters its list of accounts, and what changes it. It goes with the screen. */
export function useAccountSearch() {
  const dispatch = useAppDispatch();
  const text = useAppSelector(state => state.newPost.searchAccountsValue);
  useEffect(() => () => void dispatch(updateSearchAccounts('')), [dispatch]);
  return [text, (typed: string) => dispatch(updateSearchAccounts(typed))] as const;
}
