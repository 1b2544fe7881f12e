import { isBrowser } from '@/device/platform';

/** For React Native's `Animated`, which warns about the native driver in the browser. */
export const hasNativeDriver = !isBrowser;
