import * as SecureStore from 'expo-secure-store';
import type { KeyValueStore } from './types';

let lastOperation: Promise<unknown> = Promise.resolve();

/** The native calls run side by side, but a read that starts after a write must see what was written. */
function inTurn<Result>(operation: () => Promise<Result>) {
  const result = lastOperation.then(operation);
  lastOperation = result.catch(() => {});
  return result;
}

// Tokens and the device id must not travel to another phone in a backup. A token may be renewed while an iPhone is
// locked, and the old one is worth nothing by then.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Applies its operations in the order in which they were started. Until an iPhone is first unlocked, they fail. */
export const secureStore: KeyValueStore = {
  get: key => inTurn(() => SecureStore.getItemAsync(key, options)),
  set: (key, value) => inTurn(() => SecureStore.setItemAsync(key, value, options)),
  remove: key => inTurn(() => SecureStore.deleteItemAsync(key, options)),
};
