import { localStore } from '@/device/localStorage';
import { secureStore } from '@/device/secureStore';
import { keychainKeys } from '@/foundation/tables/storageKeys';

type KeychainKey = keyof typeof keychainKeys;

// The secure store applies its operations in the order in which they were started. Its failures reach the caller.

export const setSecureValue = (key: KeychainKey, value: string) => secureStore.set(key, value);

/** False when there is no entry. A rejection says nothing about that. */
export const getSecureValue = async (key: KeychainKey) => (await secureStore.get(key)) ?? false;

export const removeSecureValue = (key: KeychainKey) => secureStore.remove(key);

export function clearKeychain() {
  for (const key of Object.values(keychainKeys)) removeSecureValue(key).catch(() => {});
}

// Local storage holds nothing that the app can't do without, so only `readAsyncStorageData` passes its failures on.

export async function setAsyncStorageData(key: string, value: unknown) {
  try {
    await localStore.set(key, JSON.stringify(value ?? null));
  } catch {}
}

/** Null when the key is absent. Rejects when its entry can't be read. */
export const readAsyncStorageData = async (key: string): Promise<unknown> =>
  JSON.parse((await localStore.get(key)) ?? 'null');

/** Null when the key is absent or can't be read. An older version may have written it: check what comes back. */
export const getAsyncStorageData = (key: string) => readAsyncStorageData(key).catch(() => null);

export const clearAllAsyncStorage = () => localStore.clear().catch(() => {});
