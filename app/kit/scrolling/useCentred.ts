import { type RefObject, useEffect, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Scrolls a row so that `place` stays in its middle. The row needs the `onLayout` that this returns. */
export function useCentred(scroller: RefObject<ScrollView | null>, place: number | undefined) {
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (place && width) scroller.current?.scrollTo({ x: Math.max(0, place - width / 2) });
  }, [scroller, place, width]);

  return (event: LayoutChangeEvent) => setWidth(event.nativeEvent.layout.width);
}
