import { browserStorage } from './browserStorage';

export const localStore = browserStorage('local:');
