import { type RefObject, useEffect, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Brings that place of a row to its middle, and each later one. The row needs the `onLayout` that it gives. */
export function useCentred(scroller: RefObject<ScrollView | null>, place: number | undefined) {
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (place && width) scroller.current?.scrollTo({ x: Math.max(0, place - width / 2) });
  }, [scroller, place, width]);

  return (event: LayoutChangeEvent) => setWidth(event.nativeEvent.layout.width);
}
