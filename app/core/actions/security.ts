import type { Id, SavedDevice } from '@/foundation/records';
import {
  CONFIRM_TWO_FACTOR_AUTH,
  DELETE_SAVED_DEVICE,
  DISABLE_TWO_FACTOR_AUTH,
  GET_SAVED_DEVICES,
  GET_TWO_FACTOR_SETTINGS,
} from '../actionTypes';
import { endpoints, httpMethods, pathOf } from '../endpoints';
import { request } from '../request';

export const getTwoFactorSettings = () =>
  request<{ otp_secret: string }>(GET_TWO_FACTOR_SETTINGS, {
    url: pathOf(endpoints.users, 'two_factor_settings', 'new'),
    method: httpMethods.get,
    answer: 'record',
    belongsTo: 'user',
  });

/** With the code alone it only renews the backup codes. */
export const confirmTwoFactorAuth = (code: string, rememberDevice: boolean | null = null, userAgent?: string) =>
  request<{ backup_codes: string[] }>(CONFIRM_TWO_FACTOR_AUTH, {
    url: pathOf(endpoints.users, 'two_factor_settings'),
    method: httpMethods.post,
    answer: 'record',
    data: { otp_code: code, remember_device: rememberDevice },
    headers: { 'Mobile-User-Agent': userAgent },
    belongsTo: 'user',
  });

export const disableTwoFactorAuth = (code: string) =>
  request(DISABLE_TWO_FACTOR_AUTH, {
    url: pathOf(endpoints.users, 'two_factor_settings'),
    method: httpMethods.delete,
    data: { otp_code: code },
    belongsTo: 'user',
  });

export const getSavedDevices = (userAgent: string | undefined) =>
  request<SavedDevice[]>(GET_SAVED_DEVICES, {
    url: endpoints.savedDevices,
    method: httpMethods.get,
    outdatedBy: [endpoints.savedDevices],
    answer: 'list',
    headers: { 'Mobile-User-Agent': userAgent },
    belongsTo: 'user',
  });

export const deleteSavedDevice = (deviceId: Id) =>
  request(DELETE_SAVED_DEVICE, {
    url: pathOf(endpoints.savedDevices, deviceId),
    method: httpMethods.delete,
    belongsTo: 'user',
  });
