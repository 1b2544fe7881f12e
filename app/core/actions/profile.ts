import type { Id, UserProfile, UserSettings } from '@/foundation/records';
import type { ThemeMode } from '@/foundation/tables/appearance';
import {
  CANCEL_EMAIL_CHANGE,
  CHANGE_USER_EMAIL,
  CHANGE_USER_PASSWORD,
  DELETE_USER_PROFILE,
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
} from '../actionTypes';
import { endpoints, httpMethods, pathOf } from '../endpoints';
import { picturePart, request } from '../request';
import { localAction } from '../store/localAction';

/** Belongs to the workspace: the profile names the current one and the user's rights in it. */
export const getUserProfile = (isInitial = false) =>
  request<UserProfile>(GET_USER_PROFILE, {
    url: pathOf(endpoints.users, 'me'),
    method: httpMethods.get,
    outdatedBy: [endpoints.users, endpoints.settings, endpoints.notifications],
    answer: 'record',
    isInitial,
  });

export const updateUserProfile = (userId: Id, fields: Pick<UserProfile, 'persona'>) =>
  request<UserProfile>(UPDATE_USER_PROFILE, {
    url: pathOf(endpoints.users, userId),
    method: httpMethods.put,
    answer: 'record',
    data: fields,
    belongsTo: 'user',
  });

/** An empty `open_ai_key` removes the key. */
export const updateProfile = (fields: Partial<Pick<UserProfile, 'name' | 'referred_by' | 'open_ai_key'>>) =>
  request<UserProfile>(UPDATE_USER_INFORMATION, {
    url: endpoints.updateProfile,
    method: httpMethods.put,
    answer: 'record',
    data: fields,
    belongsTo: 'user',
  });

/** A new name, or a picked picture. The `uri` decides, because a picked file has a `name` too. */
export const updateUserInformation = (change?: { name?: string | null; uri?: string }) =>
  !change?.uri && change?.name
    ? updateProfile({ name: change.name })
    : request<UserProfile>(UPDATE_USER_INFORMATION, {
        url: endpoints.updateProfile,
        method: httpMethods.put,
        answer: 'record',
        form: { picture: picturePart(change) },
        belongsTo: 'user',
      });

export const updateUserSettings = (settings: Pick<UserSettings, 'language'>) =>
  request<UserProfile>(UPDATE_USER_SETTINGS, {
    url: endpoints.settings,
    method: httpMethods.put,
    answer: 'record',
    data: settings,
    belongsTo: 'user',
    onlyNewest: true,
  });

export type TimeSettings = Pick<UserSettings, 'timezone' | 'is_military' | 'week_starts_on_monday' | 'start_day_at'>;

export const updateUserTimezone = ({ timezone, is_military, week_starts_on_monday, start_day_at }: TimeSettings) =>
  request<UserProfile>(UPDATE_USER_TIMEZONE, {
    url: endpoints.settings,
    method: httpMethods.put,
    answer: 'record',
    data: { timezone, is_military, week_starts_on_monday, start_day_at },
    belongsTo: 'user',
  });

export const changeUserEmail = (email: string) =>
  request<unknown, { email: string }>(
    CHANGE_USER_EMAIL,
    {
      url: endpoints.updateUserSettings,
      method: httpMethods.patch,
      data: { user: { unconfirmed_email: email } },
      belongsTo: 'user',
    },
    { email },
  );

export const changeUserPassword = (currentPassword: string, password: string, confirmation: string) =>
  request(CHANGE_USER_PASSWORD, {
    url: endpoints.updateUserSettings,
    method: httpMethods.patch,
    data: { user: { current_password: currentPassword, password, password_confirmation: confirmation } },
    belongsTo: 'user',
  });

export const cancelEmailChange = () =>
  request(CANCEL_EMAIL_CHANGE, {
    url: endpoints.cancelEmailChange,
    method: httpMethods.post,
    belongsTo: 'user',
    isRepeatable: true,
  });

export const reconfirmEmail = () =>
  request(RECONFIRM_EMAIL, {
    url: endpoints.reconfirmEmail,
    method: httpMethods.post,
    belongsTo: 'user',
    isRepeatable: true,
  });

export const resetPassword = () =>
  request<{ message?: string } | undefined>(RESET_PASSWORD, {
    url: endpoints.resetPassword,
    method: httpMethods.patch,
    belongsTo: 'user',
  });

export const deleteUserProfile = (password: string, reason: string, details: string) =>
  request<{ message?: string } | undefined>(DELETE_USER_PROFILE, {
    url: endpoints.users,
    method: httpMethods.delete,
    data: { password, reason, details },
    belongsTo: 'user',
  });

/** An unanswered question is 0 stars or an empty text. */
export interface Feedback {
  stars: number;
  source: string;
  best_thing: string;
  worst_thing: string;
  killer_feature: string;
  payment: string;
  comment: string;
}

export const sendFeedback = (feedback: Feedback) =>
  request(SEND_FEEDBACK, { url: endpoints.sendFeedback, method: httpMethods.put, data: feedback, belongsTo: 'user' });

export const setRemount = (value: boolean) => localAction(SET_REMOUNT, { value });

export const setHideAllModals = (value: boolean) => localAction(HIDE_ALL_MODALS, { value });

export const updateThemeMode = (themeMode: ThemeMode) => localAction(UPDATE_THEME_MODE, { themeMode });
