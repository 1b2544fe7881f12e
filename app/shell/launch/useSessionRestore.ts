import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { setRemount } from '@/core/actions/profile';
import { LOAD_TIME_LIMIT, loadWorkspacesAndProfile } from '@/core/actions/workspaceLoads';
import { useAppDispatch, useAppSelector, type AppDispatch, type AppThunk } from '@/core/hooks';
import { forgetAuthSession } from '@/device/authSession';
import { loadHomeAhead } from '@/features/home/dashboard/loads';
import { isOffline } from '@/foundation/banners';
import { withinTime } from '@/foundation/utils/withinTime';
import { getAuthToken } from './authToken';

const FIRST_PAUSE = 3000;
const LONGEST_PAUSE = 30_000;

let ahead: Promise<boolean> | undefined;

/** For the launch: the answers are on their way while the first screen is drawn. The first attempt takes them over. */
export const loadAhead = (): AppThunk => dispatch => {
  ahead = dispatch(loadWorkspacesAndProfile());
};

/**
 * Tries until the workspaces and the profile are there: after growing pauses, and when the network returns.
 * `onFirstEnd` hears how the first attempt has ended.
 */
function keepLoading(dispatch: AppDispatch, onFirstEnd: (isLoaded: boolean) => void) {
  let isFirst = true;
  let isOver = false;
  let pause = FIRST_PAUSE;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopListening = isOffline.subscribe(() => isOffline.get() || void attempt());

  function stop() {
    isOver = true;
    clearTimeout(timer);
    stopListening();
  }

  function end(isLoaded: boolean) {
    if (isOver) return;
    if (isFirst) onFirstEnd(isLoaded);
    isFirst = false;
    if (isLoaded) return stop();
    clearTimeout(timer);
    timer = setTimeout(attempt, pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  }

  async function attempt() {
    if (isOver) return;
    clearTimeout(timer);
    const begun = ahead;
    ahead = undefined;
    if (await dispatch(getAuthToken())) {
      const load = begun ?? dispatch(loadWorkspacesAndProfile());
      // An answer that comes later still counts.
      await withinTime(
        LOAD_TIME_LIMIT,
        load.then(isLoaded => isLoaded && end(true)),
      );
    }
    end(false);
  }

  void attempt();
  return { attempt, stop };
}

/** Has the workspaces and the profile loaded: at a signed-in launch, after each sign-in, and for a `remount`. */
export function useSessionRestore() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => Boolean(state.auth.isSignedIn));
  const mustEnable = useAppSelector(state => state.auth.mustEnable);
  const remount = useAppSelector(state => state.users.remount);
  const [hasTried, setHasTried] = useState(false);
  const loading = useRef<ReturnType<typeof keepLoading>>(undefined);

  const load = useEffectEvent(() => {
    loading.current?.stop();
    loading.current = keepLoading(dispatch, isLoaded => {
      // After a failed attempt the home may be on screen already, and loads its records itself.
      if (isLoaded) dispatch(loadHomeAhead());
      setHasTried(true);
      if (remount) dispatch(setRemount(false));
    });
  });

  useEffect(() => {
    if (!isSignedIn) {
      // The session may have ended before the first render. The next sign-in must not take over its failed load.
      ahead = undefined;
      return undefined;
    }
    load();
    return () => {
      loading.current?.stop();
      setHasTried(false);
      forgetAuthSession();
    };
  }, [isSignedIn]);

  useEffect(() => {
    if (remount) load();
  }, [remount]);

  // The service may refuse the workspaces until two-factor sign-in is on. Once it is, the next attempt needn't wait.
  useEffect(() => {
    if (mustEnable) return () => void loading.current?.attempt();
  }, [mustEnable]);

  return { isRestoring: isSignedIn && !hasTried, retry: async () => loading.current?.attempt() };
}
