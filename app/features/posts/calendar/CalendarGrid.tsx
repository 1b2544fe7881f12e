import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import { CREATE_BUTTON_CLEARANCE, sharedStyles } from '@/foundation/theme';
import { FailedState, Indicator, useIsSlow } from '@/kit';
import { ReloadScrollView, type Paging } from '@/kit/list';
import { leavesSwipes, SwipeArea } from './SwipeArea';

export interface GridProps {
  paging: Paging;
  onSwipe: (steps: number) => void;
}

interface Props extends GridProps {
  /** The row of weekdays, which doesn't scroll. */
  head: ReactNode;
  /** Where to scroll to when the grid opens, and again with each new `date`; `height` is that of the visible part. */
  startOffset: (height: number) => number;
  date?: number;
  children: ReactNode;
}

/** What month and week share: they turn by a swipe, reload by a pull, and show that they load or have failed. */
export function CalendarGrid({ paging, onSwipe, head, startOffset, date, children }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [refreshing, setRefreshing] = useState(false);
  const [height, setHeight] = useState<number>();
  // Many changes load the posts twice in a row. Dimming the grid for a short reload would make it blink.
  const isReloadSlow = useIsSlow(useAppSelector(state => Boolean(state.posts.postsLoading)));
  const loading = !refreshing && (paging.loading === 'first' || isReloadSlow);

  const scrollToStart = () =>
    height !== undefined && scroller.current?.scrollTo({ y: Math.max(0, startOffset(height)) });
  const followDate = useEffectEvent(scrollToStart);
  useEffect(() => void followDate(), [date]);

  const refresh = async () => {
    setRefreshing(true);
    await paging.reload();
    setRefreshing(false);
  };

  return (
    <SwipeArea onSwipe={onSwipe} disabled={refreshing}>
      {head}
      {paging.failed === 'first' ? (
        <FailedState message={paging.error} onRetry={paging.reload} />
      ) : (
        // On a phone, a screen reader would stop here to say "busy".
        <View aria-busy={isBrowser && loading} style={sharedStyles.fill}>
          <ReloadScrollView
            ref={scroller}
            onReload={refresh}
            showsVerticalScrollIndicator={false}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            onContentSizeChange={scrollToStart}
            style={leavesSwipes}
            contentContainerStyle={loading && styles.dimmed}
          >
            {/* A month fills the view. The clearance lets its last days scroll out from under the create button. */}
            <View style={[styles.rows, { minHeight: height }]}>{children}</View>
            {height !== undefined && <View style={styles.clearance} />}
          </ReloadScrollView>
          {loading && <Indicator style={styles.spinner} />}
        </View>
      )}
    </SwipeArea>
  );
}

const styles = StyleSheet.create({
  rows: { flexGrow: 1 },
  clearance: { height: CREATE_BUTTON_CLEARANCE },
  dimmed: { opacity: 0.3, pointerEvents: 'none' },
  // Its middle, where the spinner stands, lies below the dates of a month's third week.
  spinner: { position: 'absolute', top: 0, left: 0, right: 0, height: '87%', pointerEvents: 'none' },
});
