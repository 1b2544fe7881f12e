import type { ViewStyle } from 'react-native';
import type { Palette, Scheme } from './palettes';
import { normalize, spacing } from './sizes';

export const sharedStyles = {
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
  rowContainer: { flex: 1, flexDirection: 'row' },
  editorHorizontalMargin: { marginHorizontal: spacing.xl },
  /** For content that has the screen's margins itself, or that scrolls to the screen's edge. */
  edgeToEdge: { marginHorizontal: -spacing.xl },
  color: (color: string) => ({ color }),
  backgroundColor: (backgroundColor: string) => ({ backgroundColor }),
  safeArea: (palette: Palette): ViewStyle => ({ flex: 1, backgroundColor: palette.background }),
  headerStyle: (palette: Palette): ViewStyle => ({
    backgroundColor: palette.background,
    borderBottomWidth: 0,
    shadowColor: palette.transparent,
    elevation: 0,
  }),
  /** A card. No shadow shows on a dark background, so there a lighter fill lifts it. */
  shadow: (palette: Palette, scheme: Scheme): ViewStyle =>
    scheme === 'light'
      ? { backgroundColor: palette.card, boxShadow: `0 4px 12px -4px ${palette.cardShadow}` }
      : { backgroundColor: palette.card },
  editorTabStyle: (palette: Palette): ViewStyle => ({
    flex: 1,
    backgroundColor: palette.background,
    paddingTop: normalize(12),
  }),
  postEditorContainerStyle: (palette: Palette): ViewStyle => ({
    flexGrow: 1,
    backgroundColor: palette.background,
    paddingVertical: spacing.xl,
  }),
} as const;
