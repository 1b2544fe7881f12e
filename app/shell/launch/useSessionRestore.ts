import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getUserProfile, setRemount } from '@/core/actions/profile';
import { LOAD_TIME_LIMIT, loadWorkspacesAndProfile } from '@/core/actions/workspaceLoads';
import { getWorkspaces } from '@/core/actions/workspaces';
import { useAppDispatch, useAppSelector, type AppDispatch, type AppThunk } from '@/core/hooks';
import { onReturn } from '@/device/appState';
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

/** Tries until the workspaces and the profile are there: after growing pauses, and when the network returns. */
function keepLoading(dispatch: AppDispatch, onAttempt: (isLoaded: boolean) => void) {
  let isOver = false;
  let pause = FIRST_PAUSE;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopListening = isOffline.subscribe(() => isOffline.get() || void attempt());

  function stop() {
    isOver = true;
    clearTimeout(timer);
    stopListening();
  }

  function succeed() {
    if (isOver) return;
    stop();
    onAttempt(true);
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
        load.then(isLoaded => isLoaded && succeed()),
      );
    }
    if (isOver) return;
    onAttempt(false);
    clearTimeout(timer);
    timer = setTimeout(attempt, pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  }

  void attempt();
  return { attempt, stop };
}

/**
 * Has the workspaces and the profile loaded: at a signed-in launch, after each sign-in, for a `remount` of the main tabs,
 * and once more when a profile names a workspace although the list is empty.
 */
export function useSessionRestore() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => Boolean(state.auth.isSignedIn));
  const mustEnable = useAppSelector(state => state.auth.mustEnable);
  const remount = useAppSelector(state => state.users.remount);
  const isOnboarded = useAppSelector(state => state.workspaces.isOnboarded);
  const namedId = useAppSelector(state => state.users.userProfile?.workspace);
  const [lastAttempt, setLastAttempt] = useState<'loaded' | 'failed'>();
  // Until the first attempt is over, the profile may be the last run's, and prove nothing.
  const unlistedId = lastAttempt && isOnboarded === false ? namedId : undefined;
  const loading = useRef<ReturnType<typeof keepLoading>>(undefined);

  const load = useEffectEvent(() => {
    // Whether to load the home's records ahead. After a failed attempt, and once a renewed list names a workspace, the
    // home is already on screen and loads them itself.
    let isHomeToCome = !unlistedId;
    loading.current?.stop();
    loading.current = keepLoading(dispatch, isLoaded => {
      if (isLoaded && isHomeToCome) dispatch(loadHomeAhead());
      isHomeToCome = false;
      setLastAttempt(isLoaded ? 'loaded' : 'failed');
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
      setLastAttempt(undefined);
      forgetAuthSession();
    };
  }, [isSignedIn]);

  useEffect(() => {
    if (remount) load();
  }, [remount]);

  useEffect(() => {
    if (unlistedId) load();
  }, [unlistedId]);

  // The user may have accepted an invitation outside the app. The profile is loaded first: with the list alone, the
  // user would have to choose a workspace. While the user creates one, nothing is loaded, since that call's answer
  // brings it.
  const hasNone = useAppSelector(
    ({ workspaces }) => workspaces.workspaces?.length === 0 && !workspaces.createWorkspaceLoading,
  );
  useEffect(() => {
    if (!hasNone) return undefined;
    return onReturn(async () => {
      if (await dispatch(getUserProfile(true))) void dispatch(getWorkspaces(true));
    });
  }, [dispatch, hasNone]);

  // The service may refuse the workspaces until two-factor sign-in is on. Once it is, the next attempt needn't wait.
  useEffect(() => {
    if (mustEnable) return () => void loading.current?.attempt();
  }, [mustEnable]);

  return {
    isRestoring: isSignedIn && !lastAttempt,
    /** Unset until a list has been loaded that the profile doesn't contradict. */
    isOnboarded: unlistedId && lastAttempt === 'failed' ? undefined : isOnboarded,
    retry: async () => loading.current?.attempt(),
  };
}
