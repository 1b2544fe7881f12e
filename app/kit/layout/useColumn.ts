import { useWindowDimensions } from 'react-native';
import { isBrowser } from '@/device/platform';
import { MAX_FONT_SCALE } from '@/i18n';

/** A large phone's. */
const COLUMN_WIDTH = 440;
/** Up to here the app fills the window: strips of a few points on either side would look like a fault. */
const WIDEST_FILLED = 520;

/**
 * The room that the app has: a phone's whole window, and in a wide browser window the column in its middle, which
 * begins at `left`. Size things by this, never by the window, and multiply what has to hold a text by `fontScale`.
 */
export function useColumn() {
  const { width: windowWidth, height, fontScale } = useWindowDimensions();
  const width = isBrowser && windowWidth > WIDEST_FILLED ? COLUMN_WIDTH : windowWidth;
  return {
    width,
    height,
    left: Math.floor((windowWidth - width) / 2),
    fontScale: Math.min(fontScale, MAX_FONT_SCALE),
  };
}
