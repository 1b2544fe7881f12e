import type { PlatformName } from '../types';

export let platformName: PlatformName = 'android';
export let isIOS = false;
export let isAndroid = true;
export const isBrowser = false;
export const androidRelease = '15';

export function playPlatform(name: PlatformName) {
  platformName = name;
  isIOS = name === 'ios';
  isAndroid = !isIOS;
}
