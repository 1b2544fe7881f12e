import { automaticSignIn, logOut } from '@/core/actions/session';
import type { AppThunk } from '@/core/hooks';
import { getSecureValue } from '@/core/storage';
import { keychainKeys } from '@/foundation/tables/storageKeys';

/** Tells whether the session has its token. The session ends only if the secure store says that there is none. */
export const getAuthToken = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (getState().auth.authToken) return true;

  const token = await getSecureValue(keychainKeys.authorizationToken).catch(() => undefined);
  const { isSignedIn, authToken, workspaceId } = getState().auth;
  if (authToken) return true;
  if (!isSignedIn || token === undefined) return false;

  dispatch(token ? automaticSignIn(token, workspaceId) : logOut());
  return Boolean(token);
};
