import AsyncStorage from '@react-native-async-storage/async-storage';
import { isAndroid } from './platform';
import type { LocalStore } from './types';

/** Android reads no row of more than 2 MB, and a character takes up to three bytes. Surrogate pairs stay together. */
const readablePieces = /[^]{1,500000}(?![\uDC00-\uDFFF])/g;

/** In place of a value that is kept in pieces. The values themselves are JSON, which never begins like this. */
const pieceCount = /^#(\d+)$/;

const pieceKeys = (key: string, count: number) => Array.from({ length: count }, (_, index) => `${key}#${index}`);

/** Never for secrets. Operations apply in the order in which they were started. */
export const localStore: LocalStore = {
  async get(key) {
    const value = await AsyncStorage.getItem(key);
    const [, count] = pieceCount.exec(value ?? '') ?? [];
    if (!count) return value;
    const pieces = await AsyncStorage.multiGet(pieceKeys(key, Number(count)));
    return pieces.map(([, piece]) => piece).join('');
  },
  async set(key, value) {
    const pieces = (isAndroid && value.match(readablePieces)) || [];
    if (pieces.length < 2) return AsyncStorage.setItem(key, value);
    const keys = pieceKeys(key, pieces.length);
    // Android writes all of these or none.
    await AsyncStorage.multiSet([
      [key, `#${pieces.length}`],
      ...pieces.map((piece, i): [string, string] => [keys[i]!, piece]),
    ]);
  },
  clear: () => AsyncStorage.clear(),
};
