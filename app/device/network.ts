import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Unsubscribe } from './types';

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
  return () => {
    watching = false;
    subscription.remove();
  };
}
