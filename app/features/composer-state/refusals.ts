import { getAccounts } from '@/core/actions/accounts';
import { firstError, isOutage, succeeded, type FailAction } from '@/core/request';
import type { AppThunk } from '@/core/store/types';
import type { Account } from '@/foundation/records';
import { isSelectedAccount } from '@/foundation/rules/accounts';
import { withinTime } from '@/foundation/utils/withinTime';
import { newPostUnselectAccounts } from './actions/accounts';
import { newPostSetAutoshareOptions } from './actions/options';
import { watchPost } from './selectors';

/**
 * Why the service refuses the new post, or an option for its accounts. One account that a colleague has disconnected
 * makes the service refuse all, without naming it. This removes that account from the post.
 */
export const explainRefusal =
  (refusal: FailAction): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const reason = firstError(refusal);
    if (isOutage(refusal.payload) || getState().newPost.editMode) return reason;

    const isSamePost = dispatch(watchPost());
    const connected = await withinTime(3000, dispatch(getAccounts(true)));
    if (!succeeded(connected) || !isSamePost()) return reason;
    const isGone = ({ id }: Account) => !isSelectedAccount(connected.payload.data, id);
    const { selectedAccounts, autoshare } = getState().newPost;
    const targets = autoshare?.flatMap(({ selectedToShare }) => selectedToShare) ?? [];
    const gone = new Map([...selectedAccounts, ...targets].filter(isGone).map(({ id, name }) => [id, name]));
    if (gone.size === 0) return reason;

    const shares = autoshare?.map(entry => ({
      ...entry,
      selectedToShare: entry.selectedToShare.filter(account => !isGone(account)),
    }));
    dispatch(newPostSetAutoshareOptions(shares ?? null));
    dispatch(newPostUnselectAccounts([...gone.keys()]));
    return [...gone.values()].map(name => `${name}: ${reason}`).join('\n');
  };
