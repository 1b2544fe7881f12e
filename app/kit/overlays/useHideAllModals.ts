import { useEffect } from 'react';
import { setHideAllModals } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { stack } from './stack';

/** Lowers the flag even when no sheet is open: otherwise the next one would close as it opens. */
export function useHideAllModals() {
  const dispatch = useAppDispatch();
  const isRaised = useAppSelector(state => state.users.hideAllModals);

  useEffect(() => {
    if (!isRaised) return;
    for (const { state, onHideAll } of stack.get()) if (state !== 'closing') onHideAll?.();
    dispatch(setHideAllModals(false));
  }, [isRaised, dispatch]);
}
