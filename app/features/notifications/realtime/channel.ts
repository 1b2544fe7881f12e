import { getUserProfile } from '@/core/actions/profile';
import { endpoints } from '@/core/endpoints';
import type { AppThunk } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { ACTION_CABLE_URL } from '@/foundation/config';
import type { NotificationRecord } from '@/foundation/records';
import * as actions from '../actions';
import { CableConsumer } from './CableConsumer';

type ChannelMessage = { notification?: { object?: NotificationRecord } } | null | undefined;

/** The app's one connection. It belongs to the user, not to a workspace. */
let consumer: CableConsumer | undefined;

export function closeActionCable() {
  consumer?.close();
  consumer = undefined;
}

/** Null while there is no connection at all. */
export const checkActionCableStatus = () => consumer?.isOpen ?? null;

const markMissed = (): AppThunk<Promise<void>> => async dispatch => {
  if (succeeded(await dispatch(getUserProfile(true)))) dispatch(actions.raiseMarkerForUnread());
};

const setupActionCable = (): AppThunk => (dispatch, getState) => {
  const isReplaced = consumer !== undefined;
  closeActionCable();
  const user = getState().users.userProfile;
  if (!user) return;
  consumer = new CableConsumer(
    endpoints.actionCableURL(ACTION_CABLE_URL, user.id),
    () => getState().auth.authToken,
    () => void dispatch(markMissed()),
    isReplaced,
  );
};

const setupNotificationChannel =
  (
    addNotification: typeof actions.addNotification,
    toggleIndicator: typeof actions.toggleIndicator,
    getNotifications: typeof actions.getNotifications,
    clearUnreadNotifications: typeof actions.clearUnreadNotifications,
    toggleNewNotification: typeof actions.toggleNewNotification,
  ): AppThunk =>
  (dispatch, getState) =>
    consumer?.subscribe('NotificationsChannel', message => {
      const notification = (message as ChannelMessage)?.notification?.object;
      if (!notification || typeof notification !== 'object') return;

      if (getState().notifications.screenIsFocused) {
        dispatch(toggleIndicator(false));
        // In this order: the centre looks at the flag when the notification changes.
        dispatch(toggleNewNotification(true));
        dispatch(addNotification(notification));
        void dispatch(clearUnreadNotifications());
      } else {
        void dispatch(getNotifications(0, null));
        dispatch(toggleIndicator(true));
      }
    });

/** Opens the signed-in user's channel in place of any earlier one. Without a profile it opens none. */
export const actionCableInit = (): AppThunk => dispatch => {
  dispatch(setupActionCable());
  dispatch(
    setupNotificationChannel(
      actions.addNotification,
      actions.toggleIndicator,
      actions.getNotifications,
      actions.clearUnreadNotifications,
      actions.toggleNewNotification,
    ),
  );
};
