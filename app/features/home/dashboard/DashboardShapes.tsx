import { StyleSheet, View } from 'react-native';
import { normalize, radii, sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { Card, Shape, Skeleton } from '@/kit';

const lineWidths = ['34%', '48%', '28%', '42%'] as const;

const Dot = ({ size }: { size: number }) => (
  <Shape width={normalize(size)} height={normalize(size)} borderRadius={radii.round} />
);

/** The card of the figures. */
export function MetricShapes() {
  return (
    <Card kind="outlined">
      {lineWidths.map(width => (
        <View key={width} style={[styles.row, styles.apart]}>
          <Shape width={width} />
          <Shape width="26%" height={normalize(20)} />
        </View>
      ))}
    </Card>
  );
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
      <Card kind="outlined">
        <Shape width="44%" height={normalize(16)} />
        {lineWidths.map(width => (
          <View key={width} style={styles.row}>
            <Dot size={28} />
            <View style={styles.lines}>
              <Shape />
              <Shape width={width} />
            </View>
          </View>
        ))}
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
  row: { minHeight: normalize(30), flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  apart: { justifyContent: 'space-between' },
  lines: { flex: 1, gap: spacing.sm },
});
