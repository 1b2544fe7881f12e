import { StyleSheet } from 'react-native';
import { themeColors, type Palette, type Scheme } from './palettes';
import { usePreferredScheme } from './ThemeProvider';

/**
 * Styles that follow the scheme, built once for each when first drawn. Below the component:
 *
 *     const useStyles = themedStyles(colors => ({ card: { backgroundColor: colors.surface, padding: spacing.lg } }));
 */
export function themedStyles<Styles extends StyleSheet.NamedStyles<Styles>>(
  build: (colors: Palette, scheme: Scheme) => Styles & StyleSheet.NamedStyles<Record<string, unknown>>,
): () => Styles {
  const sheets: Partial<Record<Scheme, Styles>> = {};
  const sheetOf = (scheme: Scheme) => (sheets[scheme] ??= StyleSheet.create(build(themeColors[scheme], scheme)));

  return function useStyles() {
    return sheetOf(usePreferredScheme());
  };
}
