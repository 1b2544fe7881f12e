import { useEffect, useRef, useState } from 'react';
import { LOAD_TIME_LIMIT, loadWorkspacesAndProfile } from '@/core/actions/workspaceLoads';
import { useAppDispatch, useAppSelector, type AppDispatch } from '@/core/hooks';
import { forgetAuthSession } from '@/device/authSession';
import { watchConnection } from '@/device/network';
import { loadHomeAhead } from '@/features/home/dashboard/loads';
import { withinTime } from '@/foundation/utils/withinTime';
import { getAuthToken, takeLoadAhead } from './restoreSession';

const FIRST_PAUSE = 3000;
const LONGEST_PAUSE = 30_000;

/** Tries until the workspaces and the profile are there: after growing pauses, and when the network returns. */
export function keepRestoring(dispatch: AppDispatch, onAttemptOver: (isOver: boolean) => void) {
  let isOver = false;
  let pause = FIRST_PAUSE;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let wasOffline = false;

  const stopWatching = watchConnection(isOnline => {
    if (isOnline && wasOffline) void attempt();
    wasOffline = !isOnline;
  });

  function finish() {
    clearTimeout(timer);
    stopWatching();
    isOver = true;
  }

  async function attempt() {
    if (isOver) return;
    clearTimeout(timer);
    const ahead = takeLoadAhead();
    if (await dispatch(getAuthToken())) {
      const load = ahead ?? dispatch(loadWorkspacesAndProfile());
      await withinTime(
        LOAD_TIME_LIMIT,
        load.then(isLoaded => isLoaded && finish()),
      );
    }
    onAttemptOver(isOver);
    if (isOver) return;
    clearTimeout(timer);
    timer = setTimeout(attempt, pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  }

  void attempt();
  return { attempt, finish };
}

/** Runs at a signed-in launch and after each sign-in. */
export function useSessionRestore() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => Boolean(state.auth.isSignedIn));
  const [hasTried, setHasTried] = useState(false);
  const restoring = useRef<ReturnType<typeof keepRestoring>>(undefined);

  useEffect(() => {
    // The session may have ended before the first render. The next sign-in must not take over its failed load.
    if (!isSignedIn) return void takeLoadAhead();
    let isSameSession = true;
    let isFirst = true;
    const current = keepRestoring(dispatch, isOver => {
      if (!isSameSession) return;
      // After a failed attempt, the home may already be on screen and have begun its own loads.
      if (isOver && isFirst) dispatch(loadHomeAhead());
      isFirst = false;
      setHasTried(true);
    });
    restoring.current = current;
    return () => {
      isSameSession = false;
      current.finish();
      setHasTried(false);
      forgetAuthSession();
    };
  }, [dispatch, isSignedIn]);

  // The service may refuse the workspaces until two-factor sign-in is on. Once it is, the next attempt needn't wait.
  const mustEnable = useAppSelector(state => state.auth.mustEnable);
  useEffect(() => {
    if (mustEnable) return () => void restoring.current?.attempt();
  }, [mustEnable]);

  return { isRestoring: isSignedIn && !hasTried, retry: async () => restoring.current?.attempt() };
}

/**
 * A profile that names a workspace proves an empty list of workspaces stale. The list is loaded anew, once: if it
 * comes back empty, the onboarding goes on.
 */
export function useStaleListRestore() {
  const dispatch = useAppDispatch();
  const unlistedId = useAppSelector(({ users, workspaces }) =>
    workspaces.isOnboarded === false ? users.userProfile?.workspace : undefined,
  );
  const [hasFailed, setHasFailed] = useState(false);
  const restoring = useRef<ReturnType<typeof keepRestoring>>(undefined);

  useEffect(() => {
    if (!unlistedId) return;
    const current = keepRestoring(dispatch, isOver => setHasFailed(!isOver));
    restoring.current = current;
    return () => {
      current.finish();
      setHasFailed(false);
    };
  }, [dispatch, unlistedId]);

  return { hasFailed, retry: async () => restoring.current?.attempt() };
}
