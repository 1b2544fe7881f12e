import { deleteAccount } from '@/core/actions/accounts';
import { loadMembers } from '@/core/actions/members';
import { setChosenAccount } from '@/core/actions/socialAccountSettings';
import type { AppThunk } from '@/core/hooks';
import { failed, type Result } from '@/core/request';
import { confirm } from '@/foundation/dialogs';
import type { Account } from '@/foundation/records';
import { AppStrings, translate } from '@/i18n';
import { navigate } from '@/kit';
import { reportChange } from '../reportChange';

export const openAccountSettings =
  (account: Account): AppThunk<void> =>
  dispatch => {
    dispatch(setChosenAccount(account));
    navigate('SocialAccountSettingsNavigation');
  };

/**
 * For a request that changes who may work in an account. The members' records hold that too, and their forms show it.
 */
export const withMembersReloaded =
  (change: Promise<Result>): AppThunk<Promise<Result>> =>
  async dispatch => {
    const result = await change;
    if (result) void dispatch(loadMembers(failed(result)));
    return result;
  };

/** Doesn't ask the user, since the caller has done so. True if the account is gone, from the store's list too. */
export const removeAccount =
  (account: Account): AppThunk<Promise<boolean>> =>
  async dispatch =>
    dispatch(reportChange(await dispatch(withMembersReloaded(dispatch(deleteAccount(account))))));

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
