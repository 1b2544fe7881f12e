import { deleteAccount, getAccounts } from '@/core/actions/accounts';
import { setChosenAccount } from '@/core/actions/socialAccountSettings';
import type { Account } from '@/core/records';
import { failed, firstError, succeeded } from '@/core/request';
import type { AppThunk } from '@/core/store/types';
import { showError } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import { navigate } from '@/foundation/kit';
import { AppStrings, translate } from '@/i18n';

export const openAccountSettings =
  (account: Account): AppThunk<void> =>
  dispatch => {
    dispatch(setChosenAccount(account));
    navigate('SocialAccountSettingsNavigation');
  };

/** For a caller that has asked already. Tells whether the account is gone: it has then left the store's list too. */
export const removeAccount =
  (account: Account): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const result = await dispatch(deleteAccount(account));
    if (failed(result)) showError(firstError(result));
    if (succeeded(result)) void dispatch(getAccounts());
    return succeeded(result);
  };

/** Says what will be lost, and removes the account if the user agrees. `onConfirmed` runs before the request. */
export const askAndRemoveAccount =
  (account: Account, onConfirmed?: () => void): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const isConfirmed = await confirm(
      translate(AppStrings.ACCOUNTS_DELETE_ACCOUNT),
      translate(AppStrings.ACCOUNTS_DELETE_ACCOUNT_CONFIRMATION),
      { text: translate(AppStrings.PLACEHOLDERS_DELETE), style: 'destructive' },
    );
    if (!isConfirmed) return false;
    onConfirmed?.();
    return dispatch(removeAccount(account));
  };
