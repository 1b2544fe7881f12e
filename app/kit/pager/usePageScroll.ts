import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';

/** A scroll that has been silent for this long is over. Browsers send no momentum events that would tell. */
const REST_MS = 150;

/** Keeps a paging scroll view and its owner's page in step, in both directions. */
export function usePageScroll(page: number, pages: number, width: number, onPageChange: (page: number) => void) {
  const scroller = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(page * width));
  // Nothing is drawn from `offset` itself: on phones a value loses its listeners when the last view that shows it goes.
  const [position] = useState(() => new Animated.Value(page));
  const scroll = useRef({ page, isSteered: false, wasCovered: false, contentWidth: 0 });
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (page === scroll.current.page) return;
    clearTimeout(rest.current);
    scroll.current = { ...scroll.current, page, isSteered: true };
    scroller.current?.scrollTo({ x: page * width });
  }, [page, width]);

  const show = useEffectEvent((x: number) => position.setValue(x / width));

  const report = useEffectEvent((x: number) => {
    // A browser scrolls to keep the shown page in view when one is added before it. `onContentSizeChange` scrolls back.
    const knownPages = Math.round(scroll.current.contentWidth / width);
    if (page === 0 && knownPages > 0 && knownPages !== pages) return;
    const nearest = Math.max(0, Math.min(pages - 1, Math.round(x / width)));
    scroll.current.isSteered = false;
    if (nearest === scroll.current.page) return;
    scroll.current.page = nearest;
    onPageChange(nearest);
  });

  /** A screen that covers this one can stop a turn halfway. The next event comes on return, and completes the turn. */
  const arrive = useEffectEvent((x: number) => {
    const { wasCovered } = scroll.current;
    const isCovered = navigation?.isFocused() === false;
    const isThere = Math.round(x / width) === page;
    scroll.current.wasCovered = isCovered && !isThere;
    if (isThere || !(isCovered || wasCovered)) report(x);
    else if (!isCovered) scroller.current?.scrollTo({ x: page * width, animated: false });
  });

  useEffect(() => {
    const listener = offset.addListener(({ value }) => {
      show(value);
      clearTimeout(rest.current);
      // On the way to a page that the owner asked for, the pages in between are nobody's choice.
      if (scroll.current.isSteered) rest.current = setTimeout(() => arrive(value), REST_MS);
      else report(value);
    });
    return () => {
      offset.removeListener(listener);
      clearTimeout(rest.current);
    };
  }, [offset]);

  /** Called at the start, after the window has turned, and when a page was added or removed. */
  const onContentSizeChange = (contentWidth: number) => {
    if (contentWidth === 0 || contentWidth === scroll.current.contentWidth) return;
    scroll.current.contentWidth = contentWidth;
    scroller.current?.scrollTo({ x: page * width, animated: false });
  };

  const follow = Animated.event<NativeSyntheticEvent<NativeScrollEvent>>(
    [{ nativeEvent: { contentOffset: { x: offset } } }],
    { useNativeDriver: USE_NATIVE_DRIVER },
  );

  // A browser's last event comes late. If another screen has hidden this one by then, it reports page 0.
  const onScroll = USE_NATIVE_DRIVER
    ? follow
    : (event: NativeSyntheticEvent<NativeScrollEvent>) =>
        event.nativeEvent.layoutMeasurement?.width !== 0 && follow(event);

  return { scroller, position, onScroll, onContentSizeChange };
}
