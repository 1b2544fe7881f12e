import { deleteAccount } from '@/core/actions/accounts';
import { setChosenAccount } from '@/core/actions/socialAccountSettings';
import type { AppThunk } from '@/core/hooks';
import { confirmDeletion } from '@/foundation/dialogs';
import type { Account } from '@/foundation/records';
import { AppStrings } from '@/i18n';
import { navigate } from '@/kit';
import { reportChange } from '../reportChange';

export const openAccountSettings =
  (account: Account): AppThunk<void> =>
  dispatch => {
    dispatch(setChosenAccount(account));
    navigate('SocialAccountSettingsNavigation');
  };

/** Doesn't ask the user, since the caller has done so. True if the account is gone, from the store's list too. */
export const removeAccount =
  (account: Account): AppThunk<Promise<boolean>> =>
  async dispatch =>
    dispatch(reportChange(await dispatch(deleteAccount(account))));

/** Says what will be lost, and removes the account if the user agrees. `onConfirmed` runs before the request. */
export const askAndRemoveAccount =
  (account: Account, onConfirmed?: () => void): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const isConfirmed = await confirmDeletion(
      AppStrings.ACCOUNTS_DELETE_ACCOUNT,
      AppStrings.ACCOUNTS_DELETE_ACCOUNT_CONFIRMATION,
    );
    if (!isConfirmed) return false;
    onConfirmed?.();
    return dispatch(removeAccount(account));
  };
