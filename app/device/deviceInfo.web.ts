import Constants from 'expo-constants';
import { settings } from './settings';
import { storedDeviceId } from './storedDeviceId';

export const appVersion = Constants.expoConfig?.version ?? '0';
export const buildNumber = settings.BUILD_NUMBER;

// `crypto.randomUUID` is missing on a page that is served over plain http to another machine.
const createId = () => crypto.getRandomValues(new Uint32Array(4)).join('-');

export const getDeviceId = () => storedDeviceId(createId);

export const getDeviceUserAgent = async () => navigator.userAgent;
