import {
  ADD_NOTIFICATION,
  CLEAR_NOTIFICATIONS,
  CLEAR_UNREAD_NOTIFICATIONS,
  GET_NOTIFICATIONS,
  REMOVE_FCM_TOKEN,
  SET_PUSH_NOTIFICATION,
  TOGGLE_FOCUS,
  TOGGLE_INDICATOR,
  TOGGLE_NEW_NOTIFICATION,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { NotificationRecord, NotificationsPage } from '@/foundation/records';
import type {
  addNotification,
  getNotifications,
  setPushNotification,
  toggleFocus,
  toggleIndicator,
  toggleNewNotification,
} from './actions';
import type { PushMessage } from './fcmService';

interface NotificationsState {
  /** The page that was loaded last, never several. */
  notificationData?: NotificationsPage;
  /** The notification centre is the screen in front. */
  screenIsFocused: boolean;
  /** The dot on the bells. */
  showIndicator: boolean;
  /** `newNotification` waits to be put first in the centre's list. */
  receivedNew: boolean;
  newNotification?: NotificationRecord;
  /** The tapped push message, until the main tabs have routed it. */
  pushNotification?: PushMessage | null;
  notificationsLoading?: boolean;
  removeFcmTokenLoading?: boolean;
}

const initialState: NotificationsState = { screenIsFocused: false, showIndicator: false, receivedNew: false };

export const notificationsReducer = sliceReducer(initialState, on => {
  on.loading('notificationsLoading', GET_NOTIFICATIONS, CLEAR_NOTIFICATIONS);
  on.loading('removeFcmTokenLoading', REMOVE_FCM_TOKEN);

  on.success<typeof getNotifications>(GET_NOTIFICATIONS, (state, { data }) => {
    state.notificationData = data;
  });
  on.success(CLEAR_NOTIFICATIONS, state => {
    state.notificationData = undefined;
    state.newNotification = undefined;
  });
  // A profile that was on its way may have raised the marker again. Outside the centre it may be for something new.
  on.success(CLEAR_UNREAD_NOTIFICATIONS, state => {
    if (state.screenIsFocused) state.showIndicator = false;
  });

  on.action<typeof addNotification>(ADD_NOTIFICATION, (state, { notification }) => {
    state.newNotification = notification;
  });
  on.action<typeof toggleFocus>(TOGGLE_FOCUS, (state, { focused }) => {
    state.screenIsFocused = focused;
  });
  on.action<typeof toggleIndicator>(TOGGLE_INDICATOR, (state, { showIndicator }) => {
    state.showIndicator = showIndicator;
  });
  on.action<typeof toggleNewNotification>(TOGGLE_NEW_NOTIFICATION, (state, { receivedNew }) => {
    state.receivedNew = receivedNew;
  });
  on.action<typeof setPushNotification>(SET_PUSH_NOTIFICATION, (state, { pushNotification }) => {
    state.pushNotification = pushNotification;
  });
});
