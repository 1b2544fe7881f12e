import {
  ADD_FCM_TOKEN,
  ADD_NOTIFICATION,
  CLEAR_NOTIFICATIONS,
  CLEAR_UNREAD_NOTIFICATIONS,
  DELETE_NOTIFICATION,
  GET_NOTIFICATIONS,
  SET_PUSH_NOTIFICATION,
  TOGGLE_FOCUS,
  TOGGLE_INDICATOR,
  TOGGLE_NEW_NOTIFICATION,
} from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import type { AppThunk } from '@/core/hooks';
import { request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { Id, NotificationRecord, NotificationsPage } from '@/foundation/records';
import type { NotificationState } from '@/foundation/tables/notifications';
import type { PushMessage } from './fcmService';

/** Pages count from 0. An empty or null `reason` means all. A load for the channel never drops one for the centre. */
export const getNotifications = (
  page: number,
  reason: NotificationState | null,
  list: 'channel' | 'centre' = 'channel',
) =>
  request<NotificationsPage>(GET_NOTIFICATIONS, {
    url: endpoints.notifications,
    method: httpMethods.get,
    answer: 'record',
    params: { page, reason },
    belongsTo: 'user',
    onlyNewest: list,
  });

export const deleteNotification = (id: Id) =>
  request(DELETE_NOTIFICATION, {
    url: endpoints.deleteNotification(id),
    method: httpMethods.delete,
    belongsTo: 'user',
  });

export const clearNotifications = () =>
  request(CLEAR_NOTIFICATIONS, { url: endpoints.clearAllNotifications, method: httpMethods.delete, belongsTo: 'user' });

export const clearUnreadNotifications = () =>
  request(CLEAR_UNREAD_NOTIFICATIONS, {
    url: endpoints.notificationsClearUnread,
    method: httpMethods.put,
    belongsTo: 'user',
  });

export const addFcmToken = (token: string) =>
  request(ADD_FCM_TOKEN, { url: endpoints.fcmToken, method: httpMethods.put, data: { token }, belongsTo: 'user' });

export const addNotification = (notification: NotificationRecord) => localAction(ADD_NOTIFICATION, { notification });

export const setPushNotification = (pushNotification: PushMessage | null) =>
  localAction(SET_PUSH_NOTIFICATION, { pushNotification });

export const toggleFocus = (focused: boolean) => localAction(TOGGLE_FOCUS, { focused });

export const toggleIndicator = (showIndicator: boolean) => localAction(TOGGLE_INDICATOR, { showIndicator });

export const toggleNewNotification = (receivedNew: boolean) => localAction(TOGGLE_NEW_NOTIFICATION, { receivedNew });

/** A profile without a count raises the marker too. */
export const raiseMarkerForUnread = (): AppThunk => (dispatch, getState) => {
  if (getState().users.userProfile?.unread_notifications !== 0) dispatch(toggleIndicator(true));
};
