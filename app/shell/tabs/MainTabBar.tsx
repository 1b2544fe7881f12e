import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { normalize, spacing, themedStyles } from '@/foundation/theme';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { CreatePostTabBarIcon } from './CreatePostTabBarIcon';
import { TabButton } from './TabButton';
import { tabTable } from './tabTable';

const BAR_HEIGHT = normalize(56);
const SLIDE_DISTANCE = 100;
const SLIDE_DURATION = 300;

/** While media are being selected, the bar slides away and leaves its room to the selection's own actions. */
export function MainTabBar({ state, navigation, insets, canCreate }: BottomTabBarProps & { canCreate: boolean }) {
  const styles = useStyles();
  const isAway = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaLibraryIsSelecting);
  const [offset] = useState(() => new Animated.Value(0));
  const height = BAR_HEIGHT + insets.bottom;

  useEffect(() => {
    const toValue = isAway ? Math.max(SLIDE_DISTANCE, height) : 0;
    Animated.timing(offset, { toValue, duration: SLIDE_DURATION, useNativeDriver: USE_NATIVE_DRIVER }).start();
  }, [isAway, height, offset]);

  // The event lets a tab's stack return to its first screen, and a list to its top, at a second press.
  function press({ key, name }: { key: string; name: string }) {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!defaultPrevented && key !== state.routes[state.index]?.key) navigation.navigate(name);
  }

  return (
    <>
      <Animated.View
        aria-hidden={isAway}
        style={[
          styles.bar,
          isAway && styles.away,
          { paddingBottom: insets.bottom, transform: [{ translateY: offset }] },
        ]}
      >
        <View role="tablist" style={styles.tabs}>
          {state.routes.map((route, index) => {
            const tab = tabTable.find(({ name }) => name === route.name);
            const isFocused = index === state.index;
            return (
              tab && (
                <TabButton
                  key={route.name}
                  tab={tab}
                  isFocused={isFocused}
                  disabled={isAway}
                  onPress={() => press(route)}
                />
              )
            );
          })}
        </View>
      </Animated.View>
      {canCreate && (
        <View style={[styles.create, { bottom: height + spacing.lg }]}>
          <CreatePostTabBarIcon size={18} />
        </View>
      )}
    </>
  );
}

const useStyles = themedStyles((colors, scheme) => ({
  bar: {
    backgroundColor: colors.background,
    // No shadow shows on a dark background, so a faint light line takes its place there.
    boxShadow: scheme === 'light' ? `0 -2px 16px ${colors.highlight}` : `0 -1px 0 ${colors.highlight}`,
  },
  away: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  tabs: { flexDirection: 'row', height: BAR_HEIGHT, paddingHorizontal: spacing.sm },
  create: { position: 'absolute', right: spacing.lg },
}));
