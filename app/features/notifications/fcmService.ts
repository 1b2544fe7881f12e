import {
  clearPushBadge,
  deletePushToken,
  getPushToken,
  onPushTap,
  onPushTokenRefresh,
  requestPushPermission,
  showForegroundMessages,
} from '@/device/push';
import type { PushData, Unsubscribe } from '@/device/types';
import { withinTime } from '@/foundation/utils/withinTime';

/** On a device without push services, a call may never settle. */
const TIME_LIMIT = 30_000;

export interface PushMessage {
  /** `type`, `postId`, `workspaceId` and `url`. */
  data: PushData;
}

/** No failure of the push service gets past this: the app then simply works without push messages. */
export const fcmService = {
  requestPermission: () => requestPushPermission().catch(() => {}),

  /** Nothing when the device has no token. */
  getToken: async () => (await withinTime(TIME_LIMIT, getPushToken()).catch(() => '')) || undefined,

  /** Tells whether the device has none any more. */
  deleteToken: () =>
    withinTime(
      TIME_LIMIT,
      deletePushToken().then(() => true),
    ).then(Boolean, () => false),

  clearBadge: () => clearPushBadge().catch(() => {}),

  /** `onRemoteNotification` gets only tapped messages, including the one that has started the app. */
  register(onRemoteNotification: (message: PushMessage) => void, onTokenRefresh: (token: string) => void): Unsubscribe {
    const subscriptions = [
      onPushTap(data => onRemoteNotification({ data })),
      onPushTokenRefresh(onTokenRefresh),
      showForegroundMessages(),
    ];
    return () => subscriptions.forEach(unsubscribe => unsubscribe());
  },
};
