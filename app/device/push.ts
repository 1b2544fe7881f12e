import type * as Messaging from '@react-native-firebase/messaging';
import Constants from 'expo-constants';
import * as Notifications from 'expo-notifications';
import { TurboModuleRegistry } from 'react-native';
import { isAndroid, isIOS } from './platform';
import type { PushData, Unsubscribe } from './types';

export const hasPushPermission = async () => (await Notifications.getPermissionsAsync()).granted;

/** The system asks the user only if they haven't decided yet. */
export async function requestPushPermission() {
  if (isAndroid) {
    // firebase.json sends every message to this channel.
    await Notifications.setNotificationChannelAsync('default', {
      name: Constants.expoConfig?.name ?? 'default',
      importance: Notifications.AndroidImportance.HIGH,
    });
  }
  await Notifications.requestPermissionsAsync();
}

/**
 * In a build without Firebase, its library throws while it loads, and Metro turns that into a crash even inside a
 * `try`. So the library is loaded only if its native side is there.
 */
const loadMessaging = () =>
  TurboModuleRegistry.get('NativeRNFBTurboMessaging')
    ? (require('@react-native-firebase/messaging') as typeof Messaging)
    : undefined;

/** Firebase's token on both systems. Fails without a connection, and in a build without Firebase. */
export async function getPushToken() {
  const firebase = loadMessaging();
  if (!firebase) throw new Error('This build has no Firebase.');
  return firebase.getToken(firebase.getMessaging());
}

/** Messages sent to it then reach nobody. The next `getPushToken` gives a new one. Fails without a connection. */
export async function deletePushToken() {
  const firebase = loadMessaging();
  if (firebase) await firebase.deleteToken(firebase.getMessaging());
}

export function onPushTokenRefresh(listener: (token: string) => void): Unsubscribe {
  const firebase = loadMessaging();
  return firebase ? firebase.onTokenRefresh(firebase.getMessaging(), listener) : () => {};
}

function dataOf({ notification: { request } }: Notifications.NotificationResponse): PushData {
  const payload = request.trigger && 'payload' in request.trigger ? request.trigger.payload : undefined;
  const fields = Object.entries({ ...request.content.data, ...payload });
  return Object.fromEntries(fields.filter((field): field is [string, string] => typeof field[1] === 'string'));
}

/** Each tapped message once, also the one whose tap has started the app. */
export function onPushTap(listener: (data: PushData) => void): Unsubscribe {
  let lastId: string | undefined;
  const tell = (response: Notifications.NotificationResponse | null) => {
    if (!response) return;
    Notifications.clearLastNotificationResponse();
    const id = response.notification.request.identifier;
    if (id && id === lastId) return;
    lastId = id;
    listener(dataOf(response));
  };
  const subscription = Notifications.addNotificationResponseReceivedListener(tell);
  tell(Notifications.getLastNotificationResponse());
  return () => subscription.remove();
}

/** From now on iOS shows a message that arrives while the app is in front, with its badge. Android shows nothing. */
export function showForegroundMessages(): Unsubscribe {
  const behaviour = { shouldShowBanner: isIOS, shouldShowList: isIOS, shouldSetBadge: isIOS, shouldPlaySound: false };
  Notifications.setNotificationHandler({ handleNotification: async () => behaviour });
  return () => Notifications.setNotificationHandler(null);
}

/** On iOS the count of the last message stays on the app's icon until somebody takes it away. */
export async function clearPushBadge() {
  if (isIOS) await Notifications.setBadgeCountAsync(0);
}

/** Removes the messages that the system still shows, and the badge. Never rejects. */
export async function dismissPushMessages() {
  await Promise.allSettled([Notifications.dismissAllNotificationsAsync(), clearPushBadge()]);
}
