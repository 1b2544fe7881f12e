import { StyleSheet, View } from 'react-native';
import { normalize, radii, sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { Card, Shape, Skeleton, Text } from '@/kit';
import { MOST_POSTS, POST_ROW } from './layout';

const lineWidths = ['34%', '48%', '28%', '42%'] as const;

const Dot = ({ size }: { size: number }) => (
  <Shape width={normalize(size)} height={normalize(size)} borderRadius={radii.round} />
);

/** The card of the figures, as high as with them. */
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
  return (
    <Skeleton style={styles.page}>
      <View>
        <View style={[styles.row, styles.apart, styles.head]}>
          <Shape width="32%" height={normalize(16)} />
          <Shape width="26%" height={normalize(32)} borderRadius={radii.round} />
        </View>
        <Card kind="outlined">
          <View style={styles.row}>
            <Dot size={30} />
            <Shape width="40%" />
          </View>
          <View style={styles.row}>
            <Shape width={normalize(80)} height={normalize(76)} borderRadius={radii.md} />
            <View style={styles.lines}>
              <Shape />
              <Shape />
              <Shape width="60%" />
            </View>
          </View>
        </Card>
      </View>
      <MetricShapes />
      <Card flush>
        <View style={styles.title}>
          <Shape width="44%" height={normalize(16)} />
        </View>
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
  title: { padding: spacing.lg },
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
