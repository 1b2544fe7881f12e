import type { AppThunk } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { getAsyncStorageData, getSecureValue, setAsyncStorageData, setSecureValue } from '@/core/storage';
import { asyncStorageKeys, keychainKeys } from '@/foundation/tables/storageKeys';
import { addFcmToken } from './actions';
import { fcmService } from './fcmService';

const { hasOldPushRegistration } = asyncStorageKeys;
const { acceptedPushToken } = keychainKeys;

const settle = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // This comes first: a token that was fetched before it would be deleted too.
  if (await getAsyncStorageData(hasOldPushRegistration)) {
    if (!(await fcmService.deleteToken())) return;
    await setAsyncStorageData(hasOldPushRegistration, false);
  }
  if (!getState().auth.isSignedIn) return;

  const token = await fcmService.getToken();
  if (!token || token === (await getSecureValue(acceptedPushToken).catch(() => false))) return;
  if (succeeded(await dispatch(addFcmToken(token)))) await setSecureValue(acceptedPushToken, token).catch(() => {});
};

let lastRun = Promise.resolve();

/**
 * Ends the push messages of a session that is over, and has the service send the current user's to this device. What
 * fails is left to the next call.
 */
export const settlePushToken = (): AppThunk<Promise<void>> => dispatch => {
  lastRun = lastRun.then(() => dispatch(settle())).catch(() => {});
  return lastRun;
};
