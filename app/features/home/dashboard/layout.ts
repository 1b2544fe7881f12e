import { StyleSheet } from 'react-native';
import { normalize, spacing } from '@/foundation/theme';

/** How many posts a card lists at most. */
export const MOST_POSTS = 5;
/** The height of a post's row in that card. */
export const POST_ROW = normalize(56);

/** The strips reach the screen's edges, so every section brings its own margins. */
export const layout = StyleSheet.create({
  section: { marginHorizontal: spacing.xl, gap: spacing.md },
  /** A card in a pager, as high as the highest beside it. The room below is for its shadow. */
  page: { flexGrow: 1, marginHorizontal: spacing.xl, marginBottom: spacing.sm },
  /** The indicator's own height is most of the gap to the next section. */
  pager: { marginBottom: -spacing.lg },
});
