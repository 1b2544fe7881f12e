import { getDeviceTimeZone } from '@/device/locale';
import { showError } from '@/foundation/banners';
import type { Id, Release, SignInAnswer } from '@/foundation/records';
import { AppStrings, translate } from '@/i18n';
import {
  AUTOMATIC_SIGN_IN,
  CHECK_FOR_APP_UPDATE,
  CONFIRM_EMAIL,
  LOG_OUT,
  NEW_POST_SET_SHARE_ITEM,
  REFRESH_TOKEN,
  RESEND_CONFIRM_CODE,
  SEND_EMAIL_FOR_CONFIRMATION,
  SET_PUSH_NOTIFICATION,
  SIGN_IN,
  SIGN_IN_WITH_TWO_FACTOR_AUTH,
  SIGN_UP,
  SOCIAL_SIGN_IN,
  UPDATE_MUST_ENABLE_TFA,
  UPDATE_WORKSPACE_ID,
} from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { request, type Renewal } from '../request';
import { localAction } from '../store/localAction';
import type { AppThunk } from '../store/types';

interface DeviceIdentity {
  deviceId: string | undefined;
  userAgent: string | undefined;
}

const identityHeaders = ({ deviceId, userAgent }: DeviceIdentity) => ({
  'X-Device-Id': deviceId,
  'Mobile-User-Agent': userAgent,
});

export const signIn = ({ email, password, ...device }: { email: string; password: string | null } & DeviceIdentity) =>
  request<SignInAnswer | undefined>(SIGN_IN, {
    url: endpoints.signIn,
    method: httpMethods.post,
    data: { email, password },
    headers: identityHeaders(device),
    belongsTo: 'user',
    isRepeatable: true,
  });

interface SecondStep extends DeviceIdentity {
  email: string;
  /** Absent after a social sign-in. */
  password?: string;
  code: string;
  rememberDevice: boolean;
}

export const signInWithTwoFactorAuth = ({ email, password, code, rememberDevice, ...device }: SecondStep) =>
  request<SignInAnswer | undefined>(SIGN_IN_WITH_TWO_FACTOR_AUTH, {
    url: endpoints.signIn,
    method: httpMethods.post,
    data: { email, password, remember_device: rememberDevice, otp_attempt: code },
    headers: identityHeaders(device),
    belongsTo: 'user',
    isRepeatable: true,
  });

interface SocialSignIn extends DeviceIdentity {
  code: string | undefined;
  provider: string | undefined;
  extra: string | undefined;
  /** The `key` of one of the `supportedLanguages`, such as "en_US". */
  language: string | undefined;
}

export const socialSignIn = ({ code, provider, extra, language, ...device }: SocialSignIn) =>
  request<SignInAnswer | undefined>(SOCIAL_SIGN_IN, {
    url: endpoints.socialSignIn,
    method: httpMethods.post,
    data: { code, provider, extra, timezone: getDeviceTimeZone(), language },
    headers: identityHeaders(device),
    belongsTo: 'user',
    isRepeatable: true,
  });

interface SignUp {
  name: string | null;
  email: string | null;
  password: string | null;
  deviceId: string | undefined;
  marketingConsent: boolean;
  /** The `key` of one of the `supportedLanguages`, such as "en_US". */
  language: string | undefined;
  recaptcha: string;
}

export const signUp = ({ name, email, password, deviceId, marketingConsent, language, recaptcha }: SignUp) =>
  request(SIGN_UP, {
    url: endpoints.signUp,
    method: httpMethods.post,
    data: {
      email,
      password,
      name,
      timezone: getDeviceTimeZone(),
      marketing_consent: marketingConsent,
      language,
      recaptcha,
    },
    headers: { 'X-Device-Id': deviceId },
    belongsTo: 'user',
  });

export const confirmEmail = (email: string, code: string | null) =>
  request(CONFIRM_EMAIL, {
    url: endpoints.verifyEmail,
    method: httpMethods.post,
    data: { email, code },
    belongsTo: 'user',
  });

export const resendCode = (email: string) =>
  request(RESEND_CONFIRM_CODE, {
    url: endpoints.resendCode,
    method: httpMethods.post,
    data: { email },
    belongsTo: 'user',
    isRepeatable: true,
  });

export const sendEmailForConfirmation = (userId: Id, email: string, marketingConsent: boolean) =>
  request(SEND_EMAIL_FOR_CONFIRMATION, {
    url: endpoints.sendEmailForConfirmation,
    method: httpMethods.put,
    data: { id: userId, email, marketing_consent: marketingConsent },
    belongsTo: 'user',
  });

/** Call `renewToken` instead, which sends this once for all calls: a refresh token may work only once. */
export const refreshToken = (token: string, deviceId: string | undefined) =>
  request(REFRESH_TOKEN, {
    url: endpoints.refreshToken,
    method: httpMethods.post,
    headers: { 'x-refresh-token': token, 'X-Device-Id': deviceId },
    belongsTo: 'user',
    isRepeatable: true,
  });

/**
 * For uploads, which bypass the middleware. Call it after a 401, with the token that was refused: all calls share one
 * renewal. After "renewed", go on with `auth.authToken`.
 */
export const renewToken =
  (refusedToken: string | undefined): AppThunk<Promise<Renewal>> =>
  (_dispatch, _getState, { refreshTokenManager }) =>
    refreshTokenManager.renew(refusedToken);

/** `remount` also sets `users.remount`, in the same step: any later, the main tabs would be built twice. */
export const updateWorkspaceId = (userId: Id, workspaceId: Id, { remount = false } = {}) =>
  request<{ workspace_id: Id }, { remount: boolean; workspaceId: Id }>(
    UPDATE_WORKSPACE_ID,
    {
      url: endpoints.updateWorkspaceId(userId),
      method: httpMethods.put,
      answer: 'record',
      data: { workspace_id: workspaceId },
      belongsTo: 'user',
      onlyNewest: true,
    },
    { remount, workspaceId },
  );

export const checkForAppUpdate = () =>
  request<Release>(CHECK_FOR_APP_UPDATE, {
    url: endpoints.mobileReleases,
    method: httpMethods.get,
    answer: 'record',
    belongsTo: 'app',
  });

export const automaticSignIn = (authToken: string, workspaceId: Id | undefined) =>
  localAction(AUTOMATIC_SIGN_IN, { data: { authToken, workspaceId } });

export const updateMustEnableTFA = (mustEnable: boolean) =>
  localAction(UPDATE_MUST_ENABLE_TFA, { data: { mustEnable } });

export const logOut = () => localAction(LOG_OUT);

/**
 * For when the service has ended the session, and not the user. What another app has just shared, and the tapped push
 * message that has started the app, are kept for the next sign-in.
 */
export const endSession = (): AppThunk => (dispatch, getState) => {
  const { shareItem } = getState().newPost;
  const { pushNotification } = getState().notifications;
  dispatch(logOut());
  if (shareItem) dispatch(localAction(NEW_POST_SET_SHARE_ITEM, { shareItem }));
  if (pushNotification) dispatch(localAction(SET_PUSH_NOTIFICATION, { pushNotification }));
  showError(translate(AppStrings.APP_SESSION_ENDED));
};
