import { automaticSignIn, logOut } from '@/core/actions/session';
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

/** Tells whether the session has its token. The session ends only if the secure store says that there is none. */
export const getAuthToken = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (getState().auth.authToken) return true;

  const token = await readStoredToken().catch(() => undefined);
  const { isSignedIn, authToken, workspaceId } = getState().auth;
  if (authToken) return true;
  if (!isSignedIn || token === undefined) return false;

  dispatch(token ? automaticSignIn(token, workspaceId) : logOut());
  return Boolean(token);
};
