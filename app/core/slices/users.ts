import type { UserProfile } from '@/foundation/records';
import { themeOptions, type ThemeMode } from '@/foundation/tables/appearance';
import type {
  changeUserEmail,
  getUserProfile,
  setHideAllModals,
  setRemount,
  updateThemeMode,
} from '../actions/profile';
import type { updateWorkspaceId } from '../actions/session';
import {
  CANCEL_EMAIL_CHANGE,
  CHANGE_USER_EMAIL,
  CHANGE_USER_PASSWORD,
  CLEAR_UNREAD_NOTIFICATIONS,
  CONFIRM_TWO_FACTOR_AUTH,
  DELETE_SAVED_DEVICE,
  DELETE_USER_PROFILE,
  DISABLE_TWO_FACTOR_AUTH,
  GET_SAVED_DEVICES,
  GET_TWO_FACTOR_SETTINGS,
  GET_USER_PROFILE,
  HIDE_ALL_MODALS,
  RECONFIRM_EMAIL,
  RESET_PASSWORD,
  SEND_FEEDBACK,
  SET_REMOUNT,
  UPDATE_THEME_MODE,
  UPDATE_USER_INFORMATION,
  UPDATE_USER_PROFILE,
  UPDATE_USER_SETTINGS,
  UPDATE_USER_TIMEZONE,
  UPDATE_WORKSPACE_ID,
} from '../actionTypes';
import { sliceReducer } from '../store/sliceReducer';

export interface UsersState {
  userProfile?: UserProfile;
  themeMode: ThemeMode;
  /** Has the workspaces and the profile loaded again, for which the main tabs wait. `useSessionRestore` sets it back. */
  remount?: boolean;
  /** Asks every open action sheet to close. `useHideAllModals` sets it back. */
  hideAllModals?: boolean;
  userProfileLoading?: boolean;
  updateUserProfileLoading?: boolean;
  updateUserInformationLoading?: boolean;
  updateTimezoneLoading?: boolean;
  updateUserSettingsLoading?: boolean;
  changeUserPasswordLoading?: boolean;
  changeUserEmailLoading?: boolean;
  cancelEmailLoading?: boolean;
  reconfirmEmailLoading?: boolean;
  deleteUserLoading?: boolean;
  sendFeedbackLoading?: boolean;
  resetPasswordLoading?: boolean;
  getTwoFactorSettingsLoading?: boolean;
  confirmTwoFALoading?: boolean;
  disableTwoFALoading?: boolean;
  getSavedDevicesLoading?: boolean;
  deleteDeviceLoading?: boolean;
}

/** The requests that the service answers with the whole profile. */
export const profileAnswers = [
  GET_USER_PROFILE,
  UPDATE_USER_PROFILE,
  UPDATE_USER_INFORMATION,
  UPDATE_USER_TIMEZONE,
  UPDATE_USER_SETTINGS,
] as const;

export const usersReducer = sliceReducer<UsersState>({ themeMode: themeOptions.device_settings }, on => {
  on.loading('userProfileLoading', GET_USER_PROFILE);
  on.loading('updateUserProfileLoading', UPDATE_USER_PROFILE);
  on.loading('updateUserInformationLoading', UPDATE_USER_INFORMATION);
  on.loading('updateTimezoneLoading', UPDATE_USER_TIMEZONE);
  on.loading('updateUserSettingsLoading', UPDATE_USER_SETTINGS);
  on.loading('changeUserPasswordLoading', CHANGE_USER_PASSWORD);
  on.loading('changeUserEmailLoading', CHANGE_USER_EMAIL);
  on.loading('cancelEmailLoading', CANCEL_EMAIL_CHANGE);
  on.loading('reconfirmEmailLoading', RECONFIRM_EMAIL);
  on.loading('deleteUserLoading', DELETE_USER_PROFILE);
  on.loading('sendFeedbackLoading', SEND_FEEDBACK);
  on.loading('resetPasswordLoading', RESET_PASSWORD);
  on.loading('getTwoFactorSettingsLoading', GET_TWO_FACTOR_SETTINGS);
  on.loading('confirmTwoFALoading', CONFIRM_TWO_FACTOR_AUTH);
  on.loading('disableTwoFALoading', DISABLE_TWO_FACTOR_AUTH);
  on.loading('getSavedDevicesLoading', GET_SAVED_DEVICES);
  on.loading('deleteDeviceLoading', DELETE_SAVED_DEVICE);

  on.success<typeof getUserProfile>(profileAnswers, (state, { data }) => {
    state.userProfile = data;
  });
  // After these changes, the profile is loaded again, but that load may fail.
  on.success<typeof changeUserEmail>(CHANGE_USER_EMAIL, ({ userProfile }, _answer, { email }) => {
    if (userProfile) Object.assign(userProfile, { pending_reconfirmation: true, unconfirmed_email: email });
  });
  on.success(CANCEL_EMAIL_CHANGE, ({ userProfile }) => {
    if (userProfile) Object.assign(userProfile, { pending_reconfirmation: false, unconfirmed_email: undefined });
  });
  // Otherwise the old count would mark the bell again at a workspace switch, before a newer profile has come.
  on.success(CLEAR_UNREAD_NOTIFICATIONS, ({ userProfile }) => {
    if (userProfile) userProfile.unread_notifications = 0;
  });
  on.success(CONFIRM_TWO_FACTOR_AUTH, ({ userProfile }) => {
    if (userProfile) userProfile.has_2fa = true;
  });
  on.success(DISABLE_TWO_FACTOR_AUTH, ({ userProfile }) => {
    if (userProfile) userProfile.has_2fa = false;
  });
  on.action<typeof updateThemeMode>(UPDATE_THEME_MODE, (state, { themeMode }) => {
    state.themeMode = themeMode;
  });
  on.action<typeof setRemount>(SET_REMOUNT, (state, { value }) => {
    state.remount = value;
  });
  on.success<typeof updateWorkspaceId>(UPDATE_WORKSPACE_ID, (state, _answer, { remount }) => {
    if (remount) state.remount = true;
  });
  on.action<typeof setHideAllModals>(HIDE_ALL_MODALS, (state, { value }) => {
    state.hideAllModals = value;
  });
});
