import { View } from 'react-native';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { Shape, Skeleton } from './Skeleton';

export type ShapeKind = 'rows' | 'cards' | 'tiles';

const usualCounts = { rows: 7, cards: 3, tiles: 4 };
const lineWidths = ['62%', '45%', '74%', '54%'] as const;

interface Props {
  /** Rows with a picture and two lines, cards with a text, or square pictures. */
  kind?: ShapeKind;
  /** In each column. */
  count?: number;
  columns?: number;
  /** Between the shapes; half of it lies around them. */
  gap?: number;
}

/** The common shapes of a list that is loading. Build others from `Skeleton` and `Shape`. */
export function LoadingShapes({ kind = 'rows', count = usualCounts[kind], columns = 1, gap = 0 }: Props) {
  const styles = useStyles();

  const byline = (index: number) => (
    <View style={styles.byline}>
      <Shape width={normalize(40)} height={normalize(40)} borderRadius={radii.round} />
      <View style={styles.lines}>
        <Shape width={lineWidths[index % lineWidths.length]} />
        <Shape width="30%" />
      </View>
    </View>
  );

  return (
    <Skeleton style={styles.grid}>
      {Array.from({ length: count * columns }, (_, index) => (
        <View key={index} style={{ width: `${Math.floor(1000 / columns) / 10}%`, padding: gap / 2 }}>
          {kind === 'rows' && <View style={styles.row}>{byline(index)}</View>}
          {kind === 'tiles' && <Shape aspectRatio={1} borderRadius={radii.md} />}
          {kind === 'cards' && (
            <View style={styles.card}>
              {byline(index)}
              <Shape />
              <Shape />
              <Shape width="70%" />
            </View>
          )}
        </View>
      ))}
    </Skeleton>
  );
}

const useStyles = themedStyles(colors => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { paddingHorizontal: spacing.xl, paddingVertical: spacing.md },
  card: { padding: spacing.lg, gap: spacing.md, borderRadius: radii.lg, borderWidth: 1, borderColor: colors.border },
  byline: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  lines: { flex: 1, gap: spacing.sm },
}));
