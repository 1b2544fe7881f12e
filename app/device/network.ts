import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { AppState } from 'react-native';
import type { Unsubscribe } from './types';

/** Android takes a moment to give an app that comes to the front its network back. */
const RETURN_TIME = 500;

/** Where it can't be told, yes. */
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

  // Behind other apps, data saving can make a phone look offline to this one. No event tells when that ends.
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
