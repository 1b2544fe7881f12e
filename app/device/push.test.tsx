import { deletePushToken, getPushToken, onPushTokenRefresh } from './push';

const mockLoad = jest.fn();
jest.mock('@react-native-firebase/messaging', () => mockLoad());
jest.mock('expo-notifications', () => ({}));

test('a build without Firebase never loads its library, whose failure no caller could catch', async () => {
  onPushTokenRefresh(() => {})();
  await deletePushToken();
  await expect(getPushToken()).rejects.toThrow('no Firebase');

  expect(mockLoad).not.toHaveBeenCalled();
});
