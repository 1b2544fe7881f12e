import { useEffect } from 'react';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { togglePostDelay } from '@/features/composer-state';

const followSelection =
  (count: number): AppThunk =>
  (dispatch, getState) => {
    const { hasDelay, delay } = getState().newPost;
    if (count < 2 && hasDelay) dispatch(togglePostDelay(false));
    if (count >= 2 && delay.duration !== 0) dispatch(togglePostDelay(true));
  };

/** The delay between accounts is off while there is only one, and comes back on with the second. */
export function useDelayBetweenAccounts() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(state => state.newPost.selectedAccounts);
  useEffect(() => dispatch(followSelection(accounts.length)), [dispatch, accounts]);
}
