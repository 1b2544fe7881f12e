import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { normalize, radii, sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { Card, Divider, Shape, Skeleton, Text } from '@/kit';
import { PAGER_CONTROLS_HEIGHT } from '@/kit/pager';
import { HomeGrowthChart } from './HomeGrowthChart';
import { layout, MOST_POSTS, POST_ROW } from './layout';

const lineWidths = ['34%', '48%', '28%', '42%'] as const;

const Dot = ({ size }: { size: number }) => (
  <Shape width={normalize(size)} height={normalize(size)} borderRadius={radii.round} />
);

/** Stands in for the card of figures, at the same height. */
export function MetricShapes({ lines = 4 }) {
  return (
    <Card>
      {Array.from({ length: lines }, (_, line) => (
        <View key={line} style={[styles.metric, styles.apart]}>
          <Shape width={lineWidths[line % lineWidths.length]} />
          <Text variant="heading"> </Text>
          <Shape width="26%" height={normalize(20)} />
        </View>
      ))}
    </Card>
  );
}

/** The rows of a card of posts. */
export function PostShapes() {
  return Array.from({ length: MOST_POSTS }, (_, row) => (
    <View key={row} style={styles.post}>
      <Dot size={28} />
      <View style={styles.lines}>
        <Shape />
        <Shape width={lineWidths[row % lineWidths.length]} />
      </View>
    </View>
  ));
}

/** The sections that fill the first screen, in their places. */
export function DashboardShapes() {
  const hasCompetitors = useAppSelector(state => state.analytics.homeCompetitors?.length !== 0);

  return (
    <Skeleton style={styles.page}>
      <View>
        <View style={[styles.row, styles.apart, styles.head]}>
          <Shape width="32%" height={normalize(16)} />
          <Shape width="26%" height={normalize(32)} borderRadius={radii.round} />
        </View>
        <Card kind="outlined" style={styles.idea}>
          <View style={styles.row}>
            <Dot size={30} />
            <Shape width="40%" />
          </View>
          <View style={styles.row}>
            <Shape width={normalize(80)} height={normalize(65)} borderRadius={radii.md} />
            <View style={styles.lines}>
              <Shape />
              <Shape />
              <Shape width="60%" />
            </View>
          </View>
        </Card>
      </View>
      <View style={styles.figures}>
        <MetricShapes />
        {hasCompetitors && <HomeGrowthChart />}
      </View>
      <Card flush>
        <View style={[styles.metric, styles.title]}>
          <Shape width="44%" height={normalize(16)} />
          <Text variant="heading"> </Text>
        </View>
        <Divider />
        <Text variant="caption" style={styles.columns}>
          {' '}
        </Text>
        <PostShapes />
      </Card>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  page: {
    ...sharedStyles.fill,
    overflow: 'hidden',
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.sm,
    gap: spacing.xxl,
  },
  head: { minHeight: TAP_TARGET, marginBottom: spacing.sm },
  metric: { flexDirection: 'row', alignItems: 'center' },
  row: { minHeight: normalize(30), flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  // With four lines of text, the most that it shows, and room for the dots below.
  idea: { height: normalize(160), marginBottom: spacing.sm + PAGER_CONTROLS_HEIGHT + layout.pager.marginBottom },
  figures: { gap: spacing.md },
  title: { padding: spacing.lg },
  columns: { paddingTop: spacing.md, paddingBottom: spacing.xs },
  post: {
    height: POST_ROW,
    paddingHorizontal: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  apart: { justifyContent: 'space-between' },
  lines: { flex: 1, gap: spacing.sm },
});
