import { androidRelease, isBrowser } from '@/device/platform';

/** For `Animated`. The browser has no native driver, and Android 12's is not to be trusted. */
export const USE_NATIVE_DRIVER = !isBrowser && androidRelease !== '12';
