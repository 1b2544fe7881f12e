import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { AppState } from 'react-native';
import type { Unsubscribe } from './types';

/** When an app comes to the front, Android takes a moment to give it its network back. */
const RETURN_TIME = 500;

/** True if it can't be told. */
export const isOnline = () =>
  getNetworkStateAsync().then(
    ({ isConnected }) => isConnected !== false,
    () => true,
  );

/** Tells whether the device is online: once at the beginning, then at every change. */
export function watchConnection(listener: (online: boolean) => void): Unsubscribe {
  let known: boolean | undefined;
  let watching = true;
  const tell = (state: NetworkState) => {
    const online = state.isConnected !== false;
    if (!watching || online === known) return;
    known = online;
    listener(online);
  };
  const subscription = addNetworkStateListener(tell);
  // An event that has come meanwhile is newer than this answer.
  const tellFirst = (state: NetworkState) => known === undefined && tell(state);
  getNetworkStateAsync().then(tellFirst, () => tellFirst({}));

  // While the app is behind others, data saving can make the phone look offline to it. No event tells when that ends.
  const tellReturn = (state: NetworkState) => state.isConnected && tell(state);
  const askAgain = () => void getNetworkStateAsync().then(tellReturn, () => {});
  const inFront = AppState.addEventListener('change', state => {
    if (state === 'active' && known === false) setTimeout(askAgain, RETURN_TIME);
  });

  return () => {
    watching = false;
    subscription.remove();
    inFront.remove();
  };
}
