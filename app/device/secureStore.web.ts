import { browserStorage } from './browserStorage';
import type { KeyValueStore } from './types';

/** NOT SECURE: every script of the page can read it. A stand-in for development and tests only. */
export const secureStore: KeyValueStore = browserStorage('insecure:');
