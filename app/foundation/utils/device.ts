import { androidRelease, isBrowser } from '@/device/platform';

export { getDeviceId, getDeviceUserAgent } from '@/device/deviceInfo';

/** For `Animated`. The browser has no native driver, and Android 12's is not to be trusted. */
export const USE_NATIVE_DRIVER = !isBrowser && androidRelease !== '12';
