import { sliceReducer } from '@/core/store/sliceReducer';
import type { EmailSettings, PushSettings } from '@/foundation/records';

export interface AccountSettingsState {
  /** Of the kind that was loaded or changed last. */
  notificationsSettings?: PushSettings | EmailSettings;
  notificationsSettingsLoading?: boolean;
  editNotificationsSettingsLoading?: boolean;
}

const initialState: AccountSettingsState = {};

export const accountSettingsReducer = sliceReducer(initialState);
