import { AppState } from 'react-native';

/** Calls back whenever the user comes back to the app, until the function that it gives is called. */
export function onReturn(listener: () => void) {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
