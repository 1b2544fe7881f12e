import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, type RequestAction } from '@/core/request';
import type { AppThunk } from '@/core/store/types';
import { showError } from '@/foundation/banners';
import { useInTurn } from '@/kit';

/** A change may wait for its turn beyond a sign-out, and must not reach whoever is signed in by then. */
const saveFor =
  (userId: number | undefined, change: RequestAction): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().users.userProfile?.id !== userId) return;
    const result = await dispatch(change);
    if (failed(result)) showError(firstError(result));
  };

/** For changes whose answers each replace a whole record: an earlier one that came last would undo the later change. */
export function useSaveInTurn() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const inTurn = useInTurn();
  return (change: RequestAction) => inTurn(() => dispatch(saveFor(userId, change)));
}
