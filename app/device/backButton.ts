import { BackHandler } from 'react-native';
import type { Unsubscribe } from './types';

/** The newest handler is asked first; one that answers true has dealt with the press. If none does, the app is left. */
export function onBackButton(handler: () => boolean): Unsubscribe {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
