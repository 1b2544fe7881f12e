import { automaticSignIn, logOut } from '@/core/actions/session';
import { loadWorkspacesAndProfile } from '@/core/actions/workspaceLoads';
import type { AppThunk } from '@/core/hooks';
import { getSecureValue } from '@/core/storage';
import { whenInFront } from '@/device/appState';
import { keychainKeys } from '@/foundation/tables/storageKeys';

/** A push message can start the app while the phone, and with it the secure store, is locked. */
async function readStoredToken() {
  try {
    return await getSecureValue(keychainKeys.authorizationToken);
  } catch {
    await whenInFront();
    return getSecureValue(keychainKeys.authorizationToken);
  }
}

/** Tells whether the session has its token. Only a store that says there is none ends the session. */
export const getAuthToken = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (getState().auth.authToken) return true;

  const token = await readStoredToken().catch(() => undefined);
  const { isSignedIn, authToken, workspaceId } = getState().auth;
  if (authToken) return true;
  if (!isSignedIn || token === undefined) return false;

  dispatch(token ? automaticSignIn(token, workspaceId) : logOut());
  return Boolean(token);
};

let loadingAhead: Promise<boolean> | undefined;

/** At the launch, so that the answers travel while the first screen is drawn. */
export const loadAhead = (): AppThunk => dispatch => {
  loadingAhead = dispatch(loadWorkspacesAndProfile());
};

/** Gives that load once. It belongs to the launch's session: whoever ends that must take it away. */
export function takeLoadAhead() {
  const load = loadingAhead;
  loadingAhead = undefined;
  return load;
}
