// The build settings reach a phone in its native build, which the phone presets don't have.
jest.mock('../settings', () => jest.requireActual('./settings'));

// These two throw on import without their native side, and the store and the overlay host bring them into any test.
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-keyboard-controller', () => jest.requireActual('react-native-keyboard-controller/jest'));

// The preset's own mock gives no answer, and each request asks for one.
jest.mock('expo-network', () => ({
  addNetworkStateListener: () => ({ remove() {} }),
  getNetworkStateAsync: async () => ({ isConnected: true }),
}));

// On import, it asks for native modules that the Android preset lacks. The store uses it at each sign-in.
jest.mock('expo-notifications', () => ({
  dismissAllNotificationsAsync: async () => {},
  setBadgeCountAsync: async () => {},
  getPermissionsAsync: async () => ({ granted: false }),
  requestPermissionsAsync: async () => {},
  setNotificationChannelAsync: async () => {},
  AndroidImportance: {},
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  getLastNotificationResponse: () => null,
  setNotificationHandler() {},
}));

// On import, it extends a native class, which is missing here.
jest.mock('expo-video', () => {
  const player = { status: 'idle', play() {}, pause() {}, addListener: () => ({ remove() {} }) };
  return { useVideoPlayer: () => player, VideoView: 'VideoView' };
});

// The native side of the coloured field, which runs its parser in a runtime of its own.
Object.assign(globalThis, {
  jsi_setMarkdownRuntime() {},
  jsi_registerMarkdownWorklet: () => 1,
  jsi_unregisterMarkdownWorklet() {},
});
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual<object>('react-native-worklets'),
  createWorkletRuntime: () => ({}),
  createSynchronizable: (value: unknown) => ({
    getBlocking: () => value,
    setBlocking: (next: unknown) => (value = next),
  }),
}));

// Only Metro builds it.
jest.mock('image-editor-page', () => ({ html: '' }), { virtual: true });

// React Native's sources are compiled at their first use, which falls into the first test.
jest.setTimeout(60_000);

// The stack navigator still asks for it, and React Native's getter warns. The app itself doesn't use it.
Object.defineProperty(jest.requireActual('react-native'), 'InteractionManager', { value: undefined });
