import { type ReactElement, useRef, useState } from 'react';
import { Animated, type FlatList, View } from 'react-native';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { sideways, Touchable, useMouseDrag } from '@/kit';
import { largestOf, shareOf } from './scales';

export const BAR_HEIGHT = normalize(60);
const BAR_WIDTH = normalize(10);
const SLOT = normalize(21);
const WEEK = 7;
const THUMB = normalize(28);

export interface DayPoint {
  date: string;
  value: number | undefined;
}

interface Props {
  data: readonly DayPoint[];
  /** Rates stand in a tinted track. */
  hasTrack: boolean;
  /** The day whose figure shows. */
  chosen: DayPoint | undefined;
  labelOf: (point: DayPoint) => string;
  onPress: (point: DayPoint) => void;
}

/** One bar for each day. A week shares the card's width; more days scroll, and only those in sight are drawn. */
export function DayBars({ data, hasTrack, chosen, labelOf, onPress }: Props) {
  const styles = useStyles();
  const maximum = largestOf(data.map(({ value }) => value));
  const scrolls = data.length > WEEK;

  const barOf = (point: DayPoint, index: number) => (
    <Touchable
      key={index}
      aria-label={labelOf(point)}
      onPress={() => onPress(point)}
      style={[styles.slot, scrolls ? styles.fixedSlot : styles.sharedSlot]}
    >
      <View style={[styles.track, hasTrack && styles.tinted]}>
        <View
          style={[
            styles.fill,
            { height: shareOf(point.value, maximum) * BAR_HEIGHT },
            !point.value && styles.empty,
            point.date === chosen?.date && styles.chosen,
          ]}
        />
      </View>
    </Touchable>
  );

  return scrolls ? <ScrollingBars data={data} barOf={barOf} /> : <View style={styles.week}>{data.map(barOf)}</View>;
}

const layoutOf = (_data: unknown, index: number) => ({ length: SLOT, offset: SLOT * index, index });

function ScrollingBars({
  data,
  barOf,
}: Pick<Props, 'data'> & { barOf: (point: DayPoint, index: number) => ReactElement }) {
  const styles = useStyles();
  const list = useRef<FlatList<DayPoint>>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  useMouseDrag(list);

  const hidden = data.length * SLOT - width;
  const translateX = offset.interpolate({
    inputRange: [0, Math.max(1, hidden)],
    outputRange: [0, Math.max(0, width - 2 * spacing.xs - THUMB)],
    extrapolate: 'clamp',
  });

  return (
    <View onLayout={event => setWidth(event.nativeEvent.layout.width)} style={styles.scrolling}>
      <Animated.FlatList
        ref={list}
        {...sideways}
        data={data}
        renderItem={({ item, index }) => barOf(item, index)}
        getItemLayout={layoutOf}
        initialNumToRender={10}
        windowSize={5}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: USE_NATIVE_DRIVER,
        })}
      />
      <View style={[styles.rail, hidden <= 0 && styles.unseen]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
      </View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  week: { height: BAR_HEIGHT, flexDirection: 'row', marginHorizontal: -spacing.xs },
  scrolling: { marginHorizontal: -spacing.xs, gap: spacing.sm },
  slot: { height: BAR_HEIGHT, alignItems: 'center', borderRadius: radii.sm, outlineOffset: -2 },
  fixedSlot: { width: SLOT },
  sharedSlot: { width: `${100 / WEEK}%` },
  track: { width: BAR_WIDTH, height: BAR_HEIGHT, justifyContent: 'flex-end', borderRadius: BAR_WIDTH / 2 },
  tinted: { backgroundColor: colors.primarySoft },
  fill: { minHeight: BAR_WIDTH, borderRadius: BAR_WIDTH / 2, backgroundColor: colors.primary },
  empty: { opacity: 0.35 },
  chosen: { backgroundColor: colors.secondary },
  rail: { marginHorizontal: spacing.xs, borderRadius: radii.round, backgroundColor: colors.highlight },
  thumb: { width: THUMB, height: normalize(4), borderRadius: radii.round, backgroundColor: colors.blue200 },
  unseen: { opacity: 0 },
}));
