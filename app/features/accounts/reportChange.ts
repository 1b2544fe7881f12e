import { getAccounts } from '@/core/actions/accounts';
import { setChosenAccount } from '@/core/actions/socialAccountSettings';
import type { AppThunk } from '@/core/hooks';
import { failed, succeeded, wentThrough, type Result } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import { accountFromId } from '@/foundation/rules/accounts';

/** Loads the accounts again, and takes the chosen one from them: none, if it is gone. */
export const refreshChosenAccount =
  (isSilent = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const chosenId = () => getState().socialAccountSettings.chosenAccount?.id;
    const id = chosenId();
    const result = await dispatch(getAccounts(isSilent));
    if (succeeded(result) && chosenId() === id)
      dispatch(setChosenAccount(accountFromId(result.payload.data, id) ?? null));
  };

function tell(result: Result, success: string | undefined) {
  const isDone = wentThrough(result);
  if (isDone && success) showSuccess(success);
  return isDone;
}

/** Tells the user how a change of an account went, and brings the list of accounts up to date. True for a success. */
export const reportChange =
  (result: Result, success?: string): AppThunk<boolean> =>
  dispatch => {
    const isDone = tell(result, success);
    if (isDone) void dispatch(getAccounts());
    return isDone;
  };

/**
 * The same for what brings an account, renews its authorization or takes it away. A failed one may have gone through
 * all the same. Open settings follow: a reauthorization brings a site's authors, for one, and isn't answered with the account.
 */
export const reportConnection =
  (result: Result, success?: string): AppThunk<boolean> =>
  dispatch => {
    if (result) void dispatch(refreshChosenAccount(failed(result)));
    return tell(result, success);
  };
