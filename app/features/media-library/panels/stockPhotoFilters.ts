import { AppStrings, type TextKey } from '@/i18n';

export interface StockPhotoFilter {
  key: string;
  name: TextKey;
  /** The value that the search gets. Missing on the first entry, the default, which filters nothing. */
  value?: string;
}

type Filters = readonly [StockPhotoFilter, ...StockPhotoFilter[]];

export const orientations: Filters = [
  { key: 'Any Orientation', name: AppStrings.NEW_POST_ANY_ORIENTATION },
  { key: 'Landscape', name: AppStrings.NEW_POST_LANDSCAPE, value: 'landscape' },
  { key: 'Portrait', name: AppStrings.NEW_POST_PORTRAIT, value: 'portrait' },
  { key: 'Square', name: AppStrings.NEW_POST_SQUARE, value: 'squarish' },
];

export const searchColors: Filters = [
  { key: 'Any Color', name: AppStrings.COLORS_ANY_COLOR },
  { key: 'Black and white', name: AppStrings.COLORS_BLACK_AND_WHITE, value: 'black_and_white' },
  { key: 'Black', name: AppStrings.COLORS_BLACK, value: 'black' },
  { key: 'White', name: AppStrings.COLORS_WHITE, value: 'white' },
  { key: 'Yellow', name: AppStrings.COLORS_YELLOW, value: 'yellow' },
  { key: 'Orange', name: AppStrings.COLORS_ORANGE, value: 'orange' },
  { key: 'Red', name: AppStrings.COLORS_RED, value: 'red' },
  { key: 'Purple', name: AppStrings.COLORS_PURPLE, value: 'purple' },
  { key: 'Magenta', name: AppStrings.COLORS_MAGENTA, value: 'magenta' },
  { key: 'Green', name: AppStrings.COLORS_GREEN, value: 'green' },
  { key: 'Teal', name: AppStrings.COLORS_TEAL, value: 'teal' },
  { key: 'Blue', name: AppStrings.COLORS_BLUE, value: 'blue' },
];
