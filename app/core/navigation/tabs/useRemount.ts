import { useEffect } from 'react';
import { setRemount } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { withinTime } from '@/foundation/utils/withinTime';
import { LOAD_TIME_LIMIT, loadWorkspacesAndProfile } from '../launch/restoreSession';

/** True from `setRemount(true)` until the workspaces and the profile have been loaded anew. */
export function useRemount() {
  const dispatch = useAppDispatch();
  const remount = useAppSelector(state => Boolean(state.users.remount));

  useEffect(() => {
    if (!remount) return;
    void withinTime(LOAD_TIME_LIMIT, dispatch(loadWorkspacesAndProfile())).then(() => dispatch(setRemount(false)));
  }, [dispatch, remount]);

  return remount;
}
