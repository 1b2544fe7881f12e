import { Dimensions, PixelRatio } from 'react-native';

/** Up to this length of the longer side, a design point is a point. */
const DESIGN_LENGTH = 880;
const LARGEST_SCALE = 1.06;

// Read once, so that turning the device changes no size.
const { width, height } = Dimensions.get('window');
const referenceLength = Math.max(width, height);

// Never below 1: a small phone needs its texts and tap targets as large as any other.
const scale = Math.min(Math.max(referenceLength / DESIGN_LENGTH, 1), LARGEST_SCALE);

/** The size on this screen of a size in the design. */
export const normalize = (size: number) => PixelRatio.roundToNearestPixel(size * scale);

/** A share of the window's longer side. */
export const normalizePercentage = (percent: number) => Math.round((referenceLength * percent) / 100);

export const spacing = {
  xxs: normalize(2),
  xs: normalize(4),
  sm: normalize(8),
  md: normalize(12),
  lg: normalize(16),
  /** Also the margin between a screen's content and its edges. */
  xl: normalize(20),
  xxl: normalize(32),
};

export const radii = {
  sm: normalize(6),
  /** Fields and buttons. */
  md: normalize(10),
  /** Cards, notices and menus. */
  lg: normalize(14),
  /** Pop-ups and sheets. */
  xl: normalize(20),
  round: 999,
};

/** The least width and height of anything that is pressed. */
export const TAP_TARGET = normalize(44);

/** Room at the end of a tab's list, so that its last row can be scrolled clear of the round "+". */
export const CREATE_BUTTON_CLEARANCE = normalize(84);

/** Where forms and sheets stop growing in a wide window. */
export const MAX_CONTENT_WIDTH = 640;
