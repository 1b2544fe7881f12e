export { basePalette } from './basePalette';
export * from './fonts';
export { themeColors, type Palette, type PaletteKey } from './palettes';
export { sharedStyles } from './sharedStyles';
export * from './sizes';
export { updateStatusBarStyle } from './statusBar';
export * from './textStyles';
export { themedStyles } from './themedStyles';
export { ThemeProvider, usePreferredScheme, useTheme } from './ThemeProvider';
