import { dismissPushMessages, getPushToken } from '@/device/push';
import { showError } from '@/foundation/banners';
import { withinTime } from '@/foundation/utils/withinTime';
import { REMOVE_FCM_TOKEN } from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { firstError, request, succeeded, type Result } from '../request';
import type { AppThunk } from '../store/types';
import { logOut } from './session';

/** On a phone without push services, `getPushToken` may never answer. */
const TOKEN_TIME_LIMIT = 3000;

export const removeFcmToken = (token: string) =>
  request(REMOVE_FCM_TOKEN, {
    url: endpoints.fcmToken,
    method: httpMethods.delete,
    data: { token },
    belongsTo: 'user',
    isRepeatable: true,
  });

/** Has the service stop sending this user's push messages to this device. */
export const stopPushMessages = (): AppThunk<Promise<Result | 'noToken'>> => async dispatch => {
  const token = await withinTime(TOKEN_TIME_LIMIT, getPushToken()).catch(() => undefined);
  return token ? dispatch(removeFcmToken(token)) : 'noToken';
};

/**
 * Signs out a user who wants to leave, and removes their push messages from the phone. `endSession` leaves them there
 * until the next sign-in.
 */
export const leave = (): AppThunk => dispatch => {
  void dismissPushMessages();
  dispatch(logOut());
};

/**
 * The sign-out that the user asks for. If it fails, it says so, and the user stays signed in: otherwise their push
 * messages would go on reaching this device. Nothing has to be closed first: every open route ends with the session.
 */
export const signOut = (): AppThunk<Promise<void>> => async dispatch => {
  const result = await dispatch(stopPushMessages());
  const isRemoved = result === 'noToken' || succeeded(result) || result?.payload?.status === 404;
  if (isRemoved) dispatch(leave());
  else if (result) showError(firstError(result));
};
