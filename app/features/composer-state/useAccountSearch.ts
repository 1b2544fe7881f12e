import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { updateSearchAccounts } from './actions/accounts';

/** The text by which a screen filters its list of accounts, and its setter. Closing the screen clears the text. */
export function useAccountSearch() {
  const dispatch = useAppDispatch();
  const text = useAppSelector(state => state.newPost.searchAccountsValue);
  useEffect(() => () => void dispatch(updateSearchAccounts('')), [dispatch]);
  return [text, (typed: string) => dispatch(updateSearchAccounts(typed))] as const;
}
