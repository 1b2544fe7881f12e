import { Appearance } from 'react-native';
import { themeColors, type Palette } from './palettes';

const { light, dark } = themeColors;

/** For what looks the same whichever appearance the user chose, such as banners. Fixed once, by the device's scheme. */
export const basePalette: Palette =
  Appearance.getColorScheme() === 'light'
    ? light
    : { ...dark, neutral300: light.neutral300, gray200: dark.gray900, blue50: light.blue50 };
