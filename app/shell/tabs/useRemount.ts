import { useEffect, useState } from 'react';
import { setRemount } from '@/core/actions/profile';
import { LOAD_TIME_LIMIT, loadWorkspacesAndProfile } from '@/core/actions/workspaceLoads';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { withinTime } from '@/foundation/utils/withinTime';
import { keepRestoring } from '../launch/useSessionRestore';

/** True from `setRemount(true)` until the workspaces and the profile have been loaded anew. */
export function useRemount() {
  const dispatch = useAppDispatch();
  const remount = useAppSelector(state => Boolean(state.users.remount));
  const [isBehind, setIsBehind] = useState(false);

  useEffect(() => {
    if (!remount) return;
    void withinTime(LOAD_TIME_LIMIT, dispatch(loadWorkspacesAndProfile())).then(isLoaded => {
      setIsBehind(!isLoaded);
      dispatch(setRemount(false));
    });
  }, [dispatch, remount]);

  // Keeps trying, because the profile holds the user's rights: the tabs would go on with those of the old workspace.
  useEffect(() => {
    if (isBehind && !remount) return keepRestoring(dispatch, isOver => isOver && setIsBehind(false)).finish;
  }, [dispatch, isBehind, remount]);

  return remount;
}
