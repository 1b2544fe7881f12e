import type { Verdict } from './versions';

interface Launch {
  verdict: Verdict;
  isSignedIn: boolean;
  /** The session's workspaces and profile are on their way, and their time is not up. */
  isRestoring: boolean;
  /** Unset until a workspace list has been loaded. */
  isOnboarded: boolean | undefined;
  lacksWorkspace: boolean;
}

/** Nothing is shown that an answer still on its way would replace. */
export function firstScreen({ verdict, isSignedIn, isRestoring, isOnboarded, lacksWorkspace }: Launch) {
  if (verdict === 'forced') return 'forcedUpdate';
  if (verdict === 'pending' || isRestoring) return 'loading';
  if (!isSignedIn) return 'signIn';
  if (isOnboarded === undefined) return 'loadFailed';
  if (!isOnboarded) return 'onboarding';
  return lacksWorkspace ? 'chooser' : 'tabs';
}
