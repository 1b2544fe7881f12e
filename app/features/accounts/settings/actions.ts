import { deleteAccount, getAccounts } from '@/core/actions/accounts';
import { loadMembers } from '@/core/actions/members';
import { setChosenAccount } from '@/core/actions/socialAccountSettings';
import type { AppThunk } from '@/core/hooks';
import { succeeded, type Result } from '@/core/request';
import { confirm } from '@/foundation/dialogs';
import type { Account } from '@/foundation/records';
import { accountFromId } from '@/foundation/rules/accounts';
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
 * For a request that changes who may work in an account. The members' records tell that too, and a member's form
 * sends its record back whole: a stale one would undo the change.
 */
export const withMembersReloaded =
  (change: Promise<Result>): AppThunk<Promise<Result>> =>
  async dispatch => {
    const result = await change;
    if (succeeded(result)) void dispatch(loadMembers());
    return result;
  };

/** For a caller that has asked already. Tells whether the account is gone: it has then left the store's list too. */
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

/** Loads the accounts again, and takes the chosen one from them: none, if it is gone. */
export const refreshChosenAccount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const chosenId = () => getState().socialAccountSettings.chosenAccount?.id;
  const id = chosenId();
  const result = await dispatch(getAccounts());
  if (succeeded(result) && chosenId() === id)
    dispatch(setChosenAccount(accountFromId(result.payload.data, id) ?? null));
};
