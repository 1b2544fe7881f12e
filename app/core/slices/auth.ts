import type { Id, Release, SignInAnswer } from '@/foundation/records';
import type { getUserProfile } from '../actions/profile';
import type {
  automaticSignIn,
  checkForAppUpdate,
  signIn,
  updateMustEnableTFA,
  updateWorkspaceId,
} from '../actions/session';
import type { createWorkspace } from '../actions/workspaces';
import {
  AUTOMATIC_SIGN_IN,
  CHECK_FOR_APP_UPDATE,
  CONFIRM_EMAIL,
  CREATE_WORKSPACE,
  LOG_OUT,
  REFRESH_TOKEN,
  SEND_EMAIL_FOR_CONFIRMATION,
  SIGN_IN,
  SIGN_IN_WITH_TWO_FACTOR_AUTH,
  SIGN_UP,
  SOCIAL_SIGN_IN,
  UPDATE_MUST_ENABLE_TFA,
  UPDATE_WORKSPACE_ID,
} from '../actionTypes';
import type { HttpAnswer } from '../request';
import { sliceReducer } from '../store/sliceReducer';
import { profileAnswers } from './users';

interface AuthState {
  isSignedIn?: boolean;
  /** Never saved with the slice: between two runs it lives in the secure store. */
  authToken?: string;
  /** Text or number, as it arrived: compare it with `sameId`. */
  workspaceId?: Id;
  /** The user has to turn on two-factor sign-in before anything else. */
  mustEnable?: boolean;
  appVersion?: Release;
  signInLoading?: boolean;
  signUpLoading?: boolean;
  emailConfirmationLoading?: boolean;
  sendEmailForConfirmationLoading?: boolean;
  confirmTwoFALoading?: boolean;
}

const ACCEPTED_BUT_NEEDS_SECOND_FACTOR = 202;

function beginSession(state: AuthState, headers: HttpAnswer['headers']) {
  state.isSignedIn = true;
  state.authToken = headers.authorization;
  state.workspaceId = headers['kavori-workspace-id'] || undefined;
}

const owesSecondFactor = (user: Pick<SignInAnswer, 'require_2fa' | 'has_2fa'> | undefined) =>
  Boolean(user?.require_2fa && !user.has_2fa);

/** What these actions write to the device is in `sessionMiddleware`. */
export const authReducer = sliceReducer<AuthState>({}, on => {
  on.loading('signInLoading', SIGN_IN, SOCIAL_SIGN_IN);
  on.loading('signUpLoading', SIGN_UP);
  on.loading('emailConfirmationLoading', CONFIRM_EMAIL);
  on.loading('sendEmailForConfirmationLoading', SEND_EMAIL_FOR_CONFIRMATION);
  on.loading('confirmTwoFALoading', SIGN_IN_WITH_TWO_FACTOR_AUTH);

  on.success<typeof signIn>([SIGN_IN, SOCIAL_SIGN_IN], (state, { data, headers }) => {
    if (data?.['2fa']) return;
    beginSession(state, headers);
    state.mustEnable = owesSecondFactor(data);
  });
  on.success<typeof signIn>([SIGN_IN_WITH_TWO_FACTOR_AUTH, CONFIRM_EMAIL], (state, { headers }) =>
    beginSession(state, headers),
  );
  on.success<typeof signIn>(REFRESH_TOKEN, (state, { headers, status }) => {
    state.authToken = headers.authorization;
    if (status === ACCEPTED_BUT_NEEDS_SECOND_FACTOR) state.mustEnable = true;
  });
  on.action<typeof automaticSignIn>(AUTOMATIC_SIGN_IN, (state, { data }) => ({ ...state, ...data, isSignedIn: true }));
  on.action(LOG_OUT, ({ appVersion }) => ({ isSignedIn: false, ...(appVersion && { appVersion }) }));

  on.success<typeof updateWorkspaceId>(UPDATE_WORKSPACE_ID, (state, { data }) => {
    state.workspaceId = data.workspace_id;
  });
  on.success<typeof createWorkspace>(CREATE_WORKSPACE, (state, { data }) => {
    state.workspaceId = data.id;
  });

  // Two-factor sign-in may have been turned on, or may no longer be required, so every fresh profile decides anew.
  on.success<typeof getUserProfile>(profileAnswers, (state, { data }) => {
    state.mustEnable = owesSecondFactor(data);
  });
  on.action<typeof updateMustEnableTFA>(UPDATE_MUST_ENABLE_TFA, (state, { data }) => {
    state.mustEnable = data.mustEnable;
  });

  on.success<typeof checkForAppUpdate>(CHECK_FOR_APP_UPDATE, (state, { data }) => {
    state.appVersion = data;
  });
});
