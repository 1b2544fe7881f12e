import * as Linking from 'expo-linking';
import { incoming } from './incoming';
import type { Unsubscribe } from './types';

/** Links that arrive while the app runs, from the system or from an authorization session. */
export function onIncomingLink(listener: (url: string) => void): Unsubscribe {
  const fromSystem = Linking.addEventListener('url', ({ url }) => listener(url));
  const stopListening = incoming.link.listen(listener);
  return () => {
    fromSystem.remove();
    stopListening();
  };
}

/** Takes any scheme, and fails when no app can open it. Screens use the openers of `@/foundation/utils/browser`. */
export async function openInSystem(url: string) {
  await Linking.openURL(url);
}

export const openAppSettings = () => Linking.openSettings();
