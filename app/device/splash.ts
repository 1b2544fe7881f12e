import * as SplashScreen from 'expo-splash-screen';

/** May be called any number of times. */
export function hideSplash() {
  SplashScreen.hide();
}
