import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { AgeFigures } from '@/foundation/records';
import { normalize, radii, spacing, themedStyles, useTheme } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { Card, Text, Touchable, useReducedMotion } from '@/kit';
import { AgeChartHeader, genderColors, genderName } from './AgeChartHeader';
import { Fading } from './Fading';
import { FigureBubble } from './FigureBubble';
import { type AgeBar, ageGroups } from './scales';

const HEIGHT = normalize(160);
const AXIS = normalize(34);
const BAR_WIDTH = normalize(8);
const BUBBLE_ROOM = normalize(90);
const marks = [100, 80, 60, 40, 20, 0];

export function AgeChart({ data }: { data: AgeFigures }) {
  const styles = useStyles();
  const colors = useTheme();
  const isStill = useReducedMotion();
  const [growth] = useState(() => new Animated.Value(0.01));
  const [pressed, setPressed] = useState<string>();
  const groups = ageGroups(data);

  useEffect(() => {
    const timing = { toValue: 1, duration: isStill ? 0 : 500, easing: Easing.out(Easing.cubic) };
    Animated.timing(growth, { ...timing, useNativeDriver: USE_NATIVE_DRIVER }).start();
  }, [growth, isStill]);

  const barOf = ({ gender, count, height }: AgeBar, label: string, key: string) => {
    const color = genderColors[gender] ?? 'primary';
    return (
      <View key={key} style={key === pressed && styles.raised}>
        <Touchable
          aria-label={`${label}, ${genderName(gender)}: ${count}`}
          onPress={() => setPressed(key === pressed ? undefined : key)}
          style={styles.slot}
        >
          <View style={[styles.bar, { height: `${height}%`, backgroundColor: colors[color] }]} />
        </Touchable>
        <Fading isShown={key === pressed} style={[styles.popUp, { bottom: `${height}%` }]}>
          <FigureBubble text={String(count)} color={color} />
        </Fading>
      </View>
    );
  };

  return (
    <Card>
      <AgeChartHeader data={data} />
      <View style={styles.chart}>
        {marks.map(mark => (
          <View key={mark} aria-hidden style={[styles.mark, { bottom: `${mark}%` }]}>
            <Text variant="socialNames" allowFontScaling={false} style={styles.axis}>{`${mark}%`}</Text>
            <View style={styles.rule} />
          </View>
        ))}
        <Animated.View style={[styles.groups, styles.grown, { transform: [{ scaleY: growth }] }]}>
          {groups.map(({ label, bars }, group) => (
            <View key={group} style={[styles.group, pressed?.startsWith(`${group} `) && styles.raised]}>
              {bars.map((bar, position) => barOf(bar, label, `${group} ${position}`))}
            </View>
          ))}
        </Animated.View>
      </View>
      <View aria-hidden style={[styles.groups, styles.labels]}>
        {groups.map(({ label }, group) => (
          <Text key={group} variant="socialNames" align="center" allowFontScaling={false} style={styles.label}>
            {label}
          </Text>
        ))}
      </View>
    </Card>
  );
}

const useStyles = themedStyles(colors => ({
  chart: { height: HEIGHT, marginTop: spacing.md },
  mark: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: spacing.lg,
    marginBottom: -spacing.lg / 2,
    flexDirection: 'row',
    alignItems: 'center',
  },
  axis: { width: AXIS },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colors.border, opacity: 0.7 },
  groups: { flexDirection: 'row', marginLeft: AXIS },
  grown: { flex: 1, transformOrigin: 'bottom' },
  group: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  raised: { zIndex: 1 },
  slot: { height: HEIGHT, paddingHorizontal: 1, justifyContent: 'flex-end', borderRadius: radii.sm },
  bar: { width: BAR_WIDTH, borderRadius: BAR_WIDTH / 2 },
  popUp: {
    position: 'absolute',
    left: (BAR_WIDTH - BUBBLE_ROOM) / 2,
    width: BUBBLE_ROOM,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  labels: { marginTop: -spacing.xs },
  label: { flex: 1 },
}));
