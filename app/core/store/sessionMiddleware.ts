import { isAction, type Middleware } from '@reduxjs/toolkit';
import { dismissPushMessages } from '@/device/push';
import { hideSplash } from '@/device/splash';
import { showSuccess } from '@/foundation/banners';
import { dismissDialogs } from '@/foundation/dialogs';
import type { Id, SignInAnswer } from '@/foundation/records';
import { asyncStorageKeys, keychainKeys } from '@/foundation/tables/storageKeys';
import {
  CONFIRM_EMAIL,
  CREATE_WORKSPACE,
  LOG_OUT,
  REFRESH_TOKEN,
  REMOVE_FCM_TOKEN,
  SIGN_IN,
  SIGN_IN_WITH_TWO_FACTOR_AUTH,
  SOCIAL_SIGN_IN,
  successOf,
  UPDATE_WORKSPACE_ID,
} from '../actionTypes';
import type { HttpAnswer } from '../request';
import {
  clearAllAsyncStorage,
  clearKeychain,
  removeSecureValue,
  setAsyncStorageData,
  setSecureValue,
} from '../storage';
import { tusService } from '../tusService';

type Answer = HttpAnswer<(SignInAnswer & { id?: Id; workspace_id?: Id }) | undefined>;

/** If a write fails, the session is lost at the next launch. Until then, the app takes all it needs from the store. */
function keep(key: keyof typeof keychainKeys, value: Id | undefined) {
  (value ? setSecureValue(key, String(value)) : removeSecureValue(key)).catch(() => {});
}

/** For each way to sign in, but not for a session that the launch restores. */
function beginSession({ headers }: Answer) {
  // The phone may still show messages for a user whose session the service has ended.
  void dismissPushMessages();
  // An entry for which the answer has no value is removed: it may be an earlier user's.
  keep(keychainKeys.refreshToken, headers['x-refresh-token']);
  keep(keychainKeys.authorizationToken, headers.authorization);
  keep(keychainKeys.kavoriWorkspaceId, headers['kavori-workspace-id']);
  void setAsyncStorageData(asyncStorageKeys.isSignedIn, true);
}

function welcome(answer: Answer) {
  if (answer.data?.message) showSuccess(answer.data.message);
  beginSession(answer);
}

function welcomeUnlessSecondFactor(answer: Answer) {
  if (!answer.data?.['2fa']) welcome(answer);
}

const effects: Record<string, (answer: Answer) => void> = {
  [successOf(SIGN_IN)]: welcomeUnlessSecondFactor,
  [successOf(SOCIAL_SIGN_IN)]: welcomeUnlessSecondFactor,
  [successOf(SIGN_IN_WITH_TWO_FACTOR_AUTH)]: welcome,
  [successOf(CONFIRM_EMAIL)]: beginSession,
  [successOf(REFRESH_TOKEN)]: ({ headers }) => {
    keep(keychainKeys.authorizationToken, headers.authorization);
    if (headers['x-refresh-token']) keep(keychainKeys.refreshToken, headers['x-refresh-token']);
  },
  [successOf(UPDATE_WORKSPACE_ID)]: ({ data }) => keep(keychainKeys.kavoriWorkspaceId, data?.workspace_id),
  [successOf(CREATE_WORKSPACE)]: ({ data }) => keep(keychainKeys.kavoriWorkspaceId, data?.id),
  // Already when the request is sent: even if it fails, the service may have forgotten the token. A session that goes
  // on then has to send it again.
  [REMOVE_FCM_TOKEN]: () => keep(keychainKeys.acceptedPushToken, undefined),
  [LOG_OUT]: () => {
    tusService.abortAll();
    // Dialogs belong to no route, so they would stay above the sign-in screens.
    dismissDialogs();
    hideSplash();
    clearKeychain();
    void clearAllAsyncStorage();
    void setAsyncStorageData(asyncStorageKeys.hasOldPushRegistration, true);
  },
};

/**
 * Does to the device what the session's actions ask for, so that the reducers stay pure. The writes start before the
 * state changes: whoever reads the secure store in response to the change finds the new values.
 */
export const sessionMiddleware: Middleware = () => next => action => {
  if (isAction(action)) effects[action.type]?.((action as { type: string; payload: Answer }).payload);
  return next(action);
};
