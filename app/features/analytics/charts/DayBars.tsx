import { type ReactElement, useRef, useState } from 'react';
import { Animated, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { sideways, Touchable, useMouseDrag } from '@/kit';
import { largestOf, shareOf } from './scales';

export const BAR_HEIGHT = normalize(60);
const BAR_WIDTH = normalize(10);
const SLOT = normalize(21);
const WEEK = 7;
const THUMB = normalize(28);
const RAIL = normalize(4);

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

  const barOf = (point: DayPoint, index: number) => {
    const height = shareOf(point.value, maximum) * BAR_HEIGHT;
    const fill = (
      <View
        style={[styles.fill, { height }, !point.value && styles.empty, point.date === chosen?.date && styles.chosen]}
      />
    );
    return (
      <Touchable
        key={index}
        aria-label={labelOf(point)}
        onPress={() => onPress(point)}
        style={[styles.slot, scrolls ? styles.fixedSlot : styles.sharedSlot]}
      >
        {hasTrack ? <View style={styles.track}>{fill}</View> : fill}
      </Touchable>
    );
  };

  return scrolls ? <ManyDays data={data} barOf={barOf} /> : <View style={styles.week}>{data.map(barOf)}</View>;
}

interface ManyProps extends Pick<Props, 'data'> {
  barOf: (point: DayPoint, index: number) => ReactElement;
}

function ManyDays(props: ManyProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  return (
    // Beneath another screen, the width is reported as 0. Ignoring that keeps the bars where they were scrolled to.
    <View onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)} style={styles.many}>
      {width > 0 && <ScrollingBars {...props} width={width} />}
    </View>
  );
}

const layoutOf = (_data: unknown, index: number) => ({ length: SLOT, offset: SLOT * index, index });

/** Opens on the latest days: a long period may begin before the account had any figures. */
function ScrollingBars({ data, width, barOf }: ManyProps & { width: number }) {
  const styles = useStyles();
  const list = useRef<FlatList<DayPoint>>(null);
  const hidden = Math.max(0, data.length * SLOT - width);
  const [offset] = useState(() => new Animated.Value(hidden));
  const [openingIndex, setOpeningIndex] = useState(hidden / SLOT);
  useMouseDrag(list);

  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
    useNativeDriver: USE_NATIVE_DRIVER,
    // With an opening index, the browser's list takes the offset 0 for "not there yet" and draws nothing.
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (nativeEvent.contentOffset.x <= 0) setOpeningIndex(0);
    },
  });
  const translateX = offset.interpolate({
    inputRange: [0, Math.max(1, hidden)],
    outputRange: [0, Math.max(0, width - 2 * spacing.xs - THUMB)],
    extrapolate: 'clamp',
  });

  return (
    <>
      <Animated.FlatList
        ref={list}
        {...sideways}
        data={data}
        renderItem={({ item, index }) => barOf(item, index)}
        getItemLayout={layoutOf}
        initialScrollIndex={openingIndex}
        initialNumToRender={Math.ceil(width / SLOT) + 1}
        windowSize={3}
        scrollEventThrottle={16}
        onScroll={onScroll}
      />
      {hidden > 0 && (
        <View style={styles.rail}>
          <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
        </View>
      )}
    </>
  );
}

const useStyles = themedStyles(colors => ({
  week: { height: BAR_HEIGHT, flexDirection: 'row', marginHorizontal: -spacing.xs },
  many: { marginHorizontal: -spacing.xs, height: BAR_HEIGHT + spacing.sm + RAIL, justifyContent: 'space-between' },
  slot: {
    height: BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: radii.sm,
    outlineOffset: -2,
  },
  fixedSlot: { width: SLOT },
  sharedSlot: { width: `${100 / WEEK}%` },
  track: {
    height: BAR_HEIGHT,
    justifyContent: 'flex-end',
    borderRadius: BAR_WIDTH / 2,
    backgroundColor: colors.primarySoft,
  },
  fill: { width: BAR_WIDTH, minHeight: BAR_WIDTH, borderRadius: BAR_WIDTH / 2, backgroundColor: colors.primary },
  // A paler colour instead of an `opacity`, which would have each of these views painted by itself.
  empty: { backgroundColor: `${colors.primary}59` },
  chosen: { backgroundColor: colors.secondary },
  rail: { marginHorizontal: spacing.xs, borderRadius: radii.round, backgroundColor: colors.highlight },
  thumb: { width: THUMB, height: RAIL, borderRadius: radii.round, backgroundColor: colors.blue200 },
}));
