import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { exploreTabs } from '@/foundation/tables/tabs';
import { normalize, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { sideways } from '../scrolling/Strip';
import { useCentred } from '../scrolling/useCentred';
import { useMouseDrag } from '../scrolling/useMouseDrag';

export interface TabRoute {
  key: string;
  /** Translated. */
  title: string;
  /** Otherwise each word of the title begins with a capital. */
  keepsCase?: boolean;
  /** Only dims the title. To refuse the tab, call `preventDefault` in `onTabPress`. */
  isDisabled?: boolean;
}

export interface TabBarHeaderProps<Route extends TabRoute> {
  navigationState: { index: number; routes: readonly Route[] };
  /** Leave it out if `onTabPress` does everything. */
  onIndexChange?: (index: number) => void;
  /** Called for every press, even on the shown tab or a disabled one, before the tab changes. */
  onTabPress?: (event: { route: Route; preventDefault: () => void }) => void;
  /** In design points. */
  fontSize?: number;
}

const labelOf = ({ key, title, keepsCase }: TabRoute) =>
  keepsCase || key === exploreTabs.rssFeed ? title : title.replace(/(^|\s)\S/g, start => start.toUpperCase());

/** Scaled to the width of a tab, since a transform can be animated off the JavaScript thread and a width cannot. */
const INDICATOR_WIDTH = 100;

/** The tabs share the width. Where their titles don't fit, the row scrolls. */
export function TabBarHeader<Route extends TabRoute>(props: TabBarHeaderProps<Route>) {
  const { navigationState, onIndexChange, onTabPress, fontSize = 15 } = props;
  const { index, routes } = navigationState;
  const styles = useStyles();
  const scroller = useRef<ScrollView>(null);
  const [widths, setWidths] = useState<Record<string, number>>({});
  useMouseDrag(scroller);

  // Summed up, because the browser reports a new size but not a new place.
  const left = routes.slice(0, index).reduce((sum, route) => sum + (widths[route.key] ?? NaN), 0);
  const width = widths[routes[index]?.key ?? ''] ?? NaN;
  const middle = left + width / 2;
  const onLayout = useCentred(scroller, middle);

  const press = (route: Route, pressed: number) => {
    let isRefused = false;
    onTabPress?.({ route, preventDefault: () => (isRefused = true) });
    if (!isRefused && pressed !== index) onIndexChange?.(pressed);
  };

  return (
    <ScrollView
      ref={scroller}
      {...sideways}
      alwaysBounceHorizontal={false}
      contentContainerStyle={styles.content}
      onLayout={onLayout}
    >
      <View role="tablist" style={styles.tabs}>
        {routes.map((route, place) => (
          <Touchable
            key={route.key}
            role="tab"
            aria-selected={place === index}
            feedback="highlight"
            onPress={() => press(route, place)}
            onLayout={({ nativeEvent: { layout } }) => setWidths(known => ({ ...known, [route.key]: layout.width }))}
            style={styles.tab}
          >
            <Text
              variant="menu"
              color={route.isDisabled ? 'borderStrong' : 'text'}
              numberOfLines={1}
              selectable={false}
              style={{ fontSize: normalize(fontSize) }}
            >
              {labelOf(route)}
            </Text>
          </Touchable>
        ))}
        {middle > 0 && <Underline middle={middle} width={width - spacing.lg} />}
      </View>
    </ScrollView>
  );
}

function Underline({ middle, width }: { middle: number; width: number }) {
  const styles = useStyles();
  const x = middle - INDICATOR_WIDTH / 2;
  const y = width / INDICATOR_WIDTH;
  const [shape] = useState(() => new Animated.ValueXY({ x, y }));

  useEffect(() => {
    Animated.timing(shape, { toValue: { x, y }, duration: 200, useNativeDriver: USE_NATIVE_DRIVER }).start();
  }, [shape, x, y]);

  return <Animated.View style={[styles.underline, { transform: [{ translateX: shape.x }, { scaleX: shape.y }] }]} />;
}

const useStyles = themedStyles(colors => ({
  content: { flexGrow: 1 },
  tabs: { flexGrow: 1, flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.border },
  tab: {
    flexGrow: 1,
    minHeight: TAP_TARGET + spacing.xs,
    paddingHorizontal: spacing.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  underline: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: INDICATOR_WIDTH,
    height: 3,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
    backgroundColor: colors.secondary,
    pointerEvents: 'none',
  },
}));
