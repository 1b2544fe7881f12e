import type { AppThunk } from '@/core/hooks';
import { failed, isOutage, succeeded } from '@/core/request';
import { getAsyncStorageData, getSecureValue, setAsyncStorageData, setSecureValue } from '@/core/storage';
import { asyncStorageKeys, keychainKeys } from '@/foundation/tables/storageKeys';
import { addFcmToken } from './actions';
import { fcmService } from './fcmService';

const { hasOldPushRegistration } = asyncStorageKeys;
const { acceptedPushToken } = keychainKeys;

const settle = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  // This comes first: a token that was fetched before it would be deleted too.
  if (await getAsyncStorageData(hasOldPushRegistration)) {
    if (!(await fcmService.deleteToken())) return false;
    await setAsyncStorageData(hasOldPushRegistration, false);
  }
  if (!getState().auth.isSignedIn) return true;

  const token = await fcmService.getToken();
  if (!token || token === (await getSecureValue(acceptedPushToken).catch(() => false))) return true;
  const result = await dispatch(addFcmToken(token));
  if (succeeded(result)) await setSecureValue(acceptedPushToken, token).catch(() => {});
  return !failed(result) || !isOutage(result.payload);
};

let lastRun: Promise<unknown> = Promise.resolve();

/**
 * Ends the push messages of a session that is over, and has the service send the current user's to this device. Tells
 * whether that is settled; if not, a later call may do it.
 */
export const settlePushToken = (): AppThunk<Promise<boolean>> => dispatch => {
  const run = lastRun.then(() => dispatch(settle()));
  lastRun = run.catch(() => {});
  return run;
};
