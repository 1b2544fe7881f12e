import { original } from '@reduxjs/toolkit';
import type { Account } from '@/foundation/records';
import { isSame } from '@/foundation/utils/isSame';
import type { DeleteAccountRequest, getAccounts } from '../actions/accounts';
import {
  ACCOUNT_CONNECTION_REDIRECT_URL,
  ADD_ACCOUNT,
  DELETE_ACCOUNT,
  EMPTY_ACCOUNTS,
  GET_ACCOUNTS,
  REAUTHORIZE_ACCOUNT,
  REAUTHORIZE_TELEGRAM,
} from '../actionTypes';
import { sliceReducer } from '../store/sliceReducer';

interface AccountsState {
  accounts: Account[];
  /** If so, an empty list doesn't mean that the workspace has no accounts. */
  hasLoadFailed?: boolean;
  getAccountsLoading?: boolean;
  addAccountLoading?: boolean;
  deleteAccountLoading?: boolean;
  reauthorizingAccountLoading?: boolean;
  accountConnectionRedirectUrlLoading?: boolean;
}

function empty(state: AccountsState) {
  state.accounts = [];
  delete state.hasLoadFailed;
}

export const accountsReducer = sliceReducer<AccountsState>({ accounts: [] }, on => {
  // Must stand before `on.loading`, which lowers the flag. Only a loud load raises it: a failed silent one is ignored.
  on.fail(GET_ACCOUNTS, state => {
    if (state.getAccountsLoading) state.hasLoadFailed = true;
  });
  on.loading('getAccountsLoading', GET_ACCOUNTS);
  on.loading('addAccountLoading', ADD_ACCOUNT);
  on.loading('deleteAccountLoading', DELETE_ACCOUNT);
  on.loading('reauthorizingAccountLoading', REAUTHORIZE_ACCOUNT, REAUTHORIZE_TELEGRAM);
  on.loading('accountConnectionRedirectUrlLoading', ACCOUNT_CONNECTION_REDIRECT_URL);

  on.success<typeof getAccounts>(GET_ACCOUNTS, (state, { data }) => {
    // The service allows an account without a name, and every search among accounts would trip over it.
    const accounts = data.map(account => ({ ...account, name: account.name ?? '' }));
    // Most silent loads bring nothing new, but a new list would be drawn, joined to all posts and saved again.
    if (!isSame(original(state)?.accounts, accounts)) state.accounts = accounts;
    delete state.hasLoadFailed;
  });
  // The reload that follows a deletion may fail.
  on.success<() => DeleteAccountRequest>(DELETE_ACCOUNT, (state, _answer, { accountId }) => {
    state.accounts = state.accounts.filter(account => account.id !== accountId);
  });
  on.action(EMPTY_ACCOUNTS, empty);
  on.workspaceLeft(empty);
});
