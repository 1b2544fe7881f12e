import AsyncStorage from '@react-native-async-storage/async-storage';
import type { LocalStore } from './types';

/** Never for secrets. Android can't read back a single value of more than 2 MB. */
export const localStore: LocalStore = {
  get: key => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: key => AsyncStorage.removeItem(key),
  // `clear()` fails on iOS when nothing has been stored yet.
  clear: async () => AsyncStorage.multiRemove(await AsyncStorage.getAllKeys()),
};
