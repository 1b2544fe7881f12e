import { memoryStore } from './memoryStore';
import { device } from './state';

export const secureStore = memoryStore(() => device.secureStore);
