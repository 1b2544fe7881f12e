import { Platform } from 'react-native';
import type { PlatformName } from './types';

/** The browser counts as Android wherever a rule asks for the platform. */
export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
export const isIOS = platformName === 'ios';
export const isAndroid = !isIOS;
export const isBrowser = Platform.OS === 'web';

/** As users know it, such as "12". */
export const androidRelease = Platform.OS === 'android' ? Platform.constants.Release : undefined;
