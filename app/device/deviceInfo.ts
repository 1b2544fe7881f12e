import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { isIOS } from './platform';
import { storedDeviceId } from './storedDeviceId';

export const appVersion = Application.nativeApplicationVersion ?? '0';
export const buildNumber = Application.nativeBuildVersion ?? '0';

/** Stays the same over sign-outs and new installations. */
export const getDeviceId = async () => (isIOS ? storedDeviceId(randomUUID) : Application.getAndroidId());

export const getDeviceUserAgent = async () => (await Constants.getWebViewUserAgentAsync()) ?? '';
