import { memoryStore } from './memoryStore';
import { device } from './state';

export const localStore = memoryStore(() => device.localStore);
