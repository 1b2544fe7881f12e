import { type ReactNode, useState } from 'react';
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';
import { sharedStyles } from '@/foundation/theme';
import { outOfReach } from '../overlays/focus';
import { sideways } from '../scrolling/Strip';
import { useMouseDrag } from '../scrolling/useMouseDrag';
import { PagerControls } from './PagerControls';
import { useColumn } from '../layout/useColumn';
import { usePageScroll } from './usePageScroll';

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string | number;
  renderPage: (item: Item, index: number) => ReactNode;
  /** From 0. Set it to turn the pager; leave it out if nothing but the pager cares. */
  page?: number;
  onPageChange?: (page: number) => void;
  /** Fills its parent and builds only the pages beside the shown one. Otherwise it is as high as its highest page. */
  fill?: boolean;
  /** Shows the place among several pages. Without it, keyboards and screen readers need another way to turn them. */
  showIndicator?: boolean;
  /** Switch it off while a page needs the sideways drag for itself: a picture that is zoomed in. */
  swipeEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Pager<Item>(props: Props<Item>) {
  const { items, keyOf, renderPage, onPageChange, fill, showIndicator, swipeEnabled = true, style } = props;
  const column = useColumn();
  const [size, setSize] = useState<{ width: number; height?: number }>({ width: column.width });
  const [ownPage, setOwnPage] = useState(0);
  const page = Math.max(0, Math.min(props.page ?? ownPage, items.length - 1));

  const turnTo = (next: number) => {
    setOwnPage(next);
    onPageChange?.(next);
  };
  const { scroller, position, onScroll, onContentSizeChange } = usePageScroll(page, items.length, size.width, turnTo);
  useMouseDrag(scroller, { paged: true, enabled: swipeEnabled });

  return (
    <View style={[fill && sharedStyles.fill, style]}>
      <Animated.ScrollView
        ref={scroller}
        {...sideways}
        pagingEnabled
        scrollEnabled={swipeEnabled}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={onContentSizeChange}
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setSize(layout)}
        style={fill ? sharedStyles.fill : [sideways.style, { flexGrow: 1 }]}
      >
        {items.map((item, index) => (
          <View
            key={keyOf(item, index)}
            collapsable={false}
            {...outOfReach(index !== page)}
            style={{ width: size.width, height: fill ? size.height : undefined, flexGrow: 1 }}
          >
            {(!fill || Math.abs(index - page) <= 1) && renderPage(item, index)}
          </View>
        ))}
      </Animated.ScrollView>
      {showIndicator && items.length > 1 && (
        <PagerControls page={page} pages={items.length} position={position} onTurn={turnTo} />
      )}
    </View>
  );
}
