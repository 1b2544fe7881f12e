import { EDIT_NOTIFICATION_SETTINGS, GET_NOTIFICATION_SETTINGS } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { changeNotificationSettings, getNotificationSettings, NotificationSettings } from './actions';
import type { NotificationChannel } from './notifications/notificationSettings';

interface AccountSettingsState {
  notificationsSettings?: NotificationSettings;
  /** The kind that was loaded last, and to which the record belongs. */
  notificationsSettingsType?: NotificationChannel;
  notificationsSettingsLoading?: boolean;
  editNotificationsSettingsLoading?: boolean;
}

export const accountSettingsReducer = sliceReducer<AccountSettingsState>({}, on => {
  on.loading('notificationsSettingsLoading', GET_NOTIFICATION_SETTINGS);
  on.loading('editNotificationsSettingsLoading', EDIT_NOTIFICATION_SETTINGS);

  on.success<typeof getNotificationSettings>(GET_NOTIFICATION_SETTINGS, (state, { data }, { type }) => {
    state.notificationsSettings = data;
    state.notificationsSettingsType = type;
  });
  // A change may be answered when the user has long opened the other kind.
  on.success<typeof changeNotificationSettings>(EDIT_NOTIFICATION_SETTINGS, (state, { data }, { type }) => {
    if (type === state.notificationsSettingsType) state.notificationsSettings = data;
  });
});
