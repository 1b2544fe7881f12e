import {
  CLEAR_SELECTED_ACCOUNTS,
  NEW_POST_CUSTOMIZING,
  NEW_POST_CUSTOMIZING_PROVIDER,
  NEW_POST_SELECT_ACCOUNT,
  NEW_POST_SELECT_ACCOUNTS,
  NEW_POST_UNSELECT_ACCOUNTS,
  SYNC_TIKTOK_INFO,
  UPDATE_ALL_SELECTED,
  UPDATE_SEARCH_ACCOUNTS,
} from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { Account, Id, Network, Provider, SelectedAccount } from '@/foundation/records';

/** Unselects the account when it is selected already. */
export const newPostSelectAccount = (account: SelectedAccount) => localAction(NEW_POST_SELECT_ACCOUNT, { account });

/** The same for many accounts in one action: one action for each would redraw the screen hundreds of times. */
export const newPostSelectAccounts = (accounts: readonly SelectedAccount[]) =>
  localAction(NEW_POST_SELECT_ACCOUNTS, { accounts });

/** `areServed`: the post has gone out to these accounts. */
export const newPostUnselectAccounts = (accounts: readonly Id[], areServed = false) =>
  localAction(NEW_POST_UNSELECT_ACCOUNTS, { accounts, areServed });

export const clearSelectedAccounts = () => localAction(CLEAR_SELECTED_ACCOUNTS);

export const updateAllSelected = (allSelected: boolean) => localAction(UPDATE_ALL_SELECTED, { allSelected });

export const updateSearchAccounts = (searchValue: string) => localAction(UPDATE_SEARCH_ACCOUNTS, { searchValue });

export const newPostSetCustomizing = (customizing: boolean) => localAction(NEW_POST_CUSTOMIZING, { customizing });

export const newPostSetCustomizingProvider = (customizingProvider: Provider) =>
  localAction(NEW_POST_CUSTOMIZING_PROVIDER, { customizingProvider });

/** Despite its name, also for X and Mastodon. The answer is merged into the selected account. */
export const syncTikTokInfo = (provider: Network, accountId: Id) =>
  request<Account>(SYNC_TIKTOK_INFO, {
    url: endpoints.syncSocialAccountInfo(
      provider === 'twitter' || provider === 'mastodon' ? provider : 'tiktok',
      accountId,
    ),
    method: httpMethods.put,
    answer: 'record',
    data: { silent: true },
  });
