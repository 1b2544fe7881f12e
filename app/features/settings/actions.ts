import { EDIT_NOTIFICATION_SETTINGS, GET_NOTIFICATION_SETTINGS } from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request } from '@/core/request';
import type { EmailSettings, PushSettings } from '@/foundation/records';
import type { NotificationChannel } from './notifications/notificationSettings';

export type NotificationSettings = PushSettings | EmailSettings;

export const getNotificationSettings = (type: NotificationChannel) =>
  request<NotificationSettings, { type: NotificationChannel }>(
    GET_NOTIFICATION_SETTINGS,
    {
      url: pathOf(endpoints.notificationSettings, type),
      method: httpMethods.get,
      outdatedBy: [endpoints.notificationSettings],
      answer: 'record',
      belongsTo: 'user',
      onlyNewest: true,
    },
    { type },
  );

/** `data` holds only what changes; the answer is the whole record. */
export const changeNotificationSettings = (type: NotificationChannel, data: object) =>
  request<NotificationSettings, { type: NotificationChannel }>(
    EDIT_NOTIFICATION_SETTINGS,
    {
      url: pathOf(endpoints.notificationSettings, type),
      method: httpMethods.put,
      answer: 'record',
      data,
      belongsTo: 'user',
    },
    { type },
  );
