import * as SplashScreen from 'expo-splash-screen';

/** Runs once, before the first render. */
export function startDevice() {
  // The launch calls `hideSplash` when it knows which screen comes first.
  void SplashScreen.preventAutoHideAsync();
}
