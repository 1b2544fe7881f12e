import { AppState } from 'react-native';

/** Resolves as soon as the app is in front. */
export function whenInFront() {
  return new Promise<void>(resolve => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
}

/** Calls back whenever the user comes back to the app, until the function that it gives is called. */
export function onReturn(listener: () => void) {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
