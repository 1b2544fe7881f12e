import { getAccounts } from '@/core/actions/accounts';
import type { AppThunk } from '@/core/hooks';
import { failed, firstError, succeeded, type Result } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';

const reloadAccounts = (): AppThunk<Promise<unknown>> => dispatch => dispatch(getAccounts());

/** Tells the user how a change of an account went, and brings the list of accounts up to date. True for a success. */
export const reportChange =
  (result: Result, success?: string, reload = reloadAccounts): AppThunk<boolean> =>
  dispatch => {
    if (failed(result)) showError(firstError(result));
    if (!succeeded(result)) return false;
    if (success) showSuccess(success);
    void dispatch(reload());
    return true;
  };
