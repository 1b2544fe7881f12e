import * as SplashScreen from 'expo-splash-screen';
import { LogBox } from 'react-native';
import { deleteEarlierFiles } from './earlierFiles';

/** By then, the first screen is complete. */
const TIDYING_DELAY = 10_000;

/** Runs once, before the first render. */
export function startDevice() {
  // The launch calls `hideSplash` when it knows which screen comes first.
  void SplashScreen.preventAutoHideAsync();
  // Its notices lie over the tab bar. The terminal still shows them.
  LogBox.ignoreAllLogs();
  setTimeout(() => deleteEarlierFiles(), TIDYING_DELAY);
}
