import { getAccounts } from '@/core/actions/accounts';
import { loadMembers } from '@/core/actions/members';
import { DELETE_ACCOUNT, MOVE_WORKSPACE, PUT_MEMBERS_FOR_SOCIAL_ACCOUNT } from '@/core/actionTypes';
import type { AppThunk } from '@/core/hooks';
import { wentThrough, type Result } from '@/core/request';
import { showSuccess } from '@/foundation/banners';

/** After these, the members are loaded again too: their records say in which accounts they may work. */
const changesOfAccess: readonly string[] = [DELETE_ACCOUNT, MOVE_WORKSPACE, PUT_MEMBERS_FOR_SOCIAL_ACCOUNT];

/**
 * Tells the user how a change of an account went, and reloads what it touches: reauthorizing a site, for example, also
 * brings its authors. It reloads after a failure too, since the change may have gone through. True for a success.
 */
export const reportChange =
  (result: Result, success?: string): AppThunk<boolean> =>
  dispatch => {
    const isDone = wentThrough(result);
    if (isDone && success) showSuccess(success);
    if (!result) return false;
    void dispatch(getAccounts(!isDone));
    if (changesOfAccess.includes(result.meta.sourceAction.type)) void dispatch(loadMembers(!isDone));
    return isDone;
  };
