import * as Notifications from 'expo-notifications';
import { deletePushToken, getPushToken, onPushTap, onPushTokenRefresh } from './push';

const mockLoad = jest.fn();
jest.mock('@react-native-firebase/messaging', () => mockLoad());
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
}));

test('a build without Firebase never loads its library, whose failure no caller could catch', async () => {
  onPushTokenRefresh(() => {})();
  await deletePushToken();
  await expect(getPushToken()).rejects.toThrow('no Firebase');

  expect(mockLoad).not.toHaveBeenCalled();
});

test('a tap that has started the app is heard once, though the system keeps it and announces it too', () => {
  const tapOn = (identifier: string) =>
    ({ notification: { request: { identifier, content: { data: { identifier } } } } }) as never;
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(tapOn('first'));
  jest
    .mocked(Notifications.clearLastNotificationResponse)
    .mockImplementation(() => jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(null));
  const heard: unknown[] = [];
  const listen = () => onPushTap(({ identifier }) => heard.push(identifier));

  const stop = listen();
  expect(heard).toEqual(['first']);
  const announce = jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall![0];
  announce(tapOn('first'));
  announce(tapOn('second'));
  stop();
  listen();

  expect(heard).toEqual(['first', 'second']);
});
