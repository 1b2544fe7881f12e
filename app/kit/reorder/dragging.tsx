// Load it through `useDragging` alone: Reanimated and the gesture library weigh more than a megabyte, and no screen
// should wait for them.
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable, { type SortableGridDragEndParams } from 'react-native-sortables';
import { isBrowser } from '@/device/platform';
import { GAP, type ReorderProps, stripProps, type StripProps } from './reorderProps';

export const Handle = Sortable.Handle;

const gridProps = <Item,>({ items, keyOf, renderItem, onMove }: ReorderProps<Item>) => ({
  data: [...items],
  keyExtractor: keyOf,
  renderItem: ({ item, index }: { item: Item; index: number }) => renderItem(item, index),
  customHandle: true,
  inactiveItemOpacity: 1,
  activeItemScale: 1.04,
  itemEntering: null,
  itemExiting: null,
  onDragEnd: ({ fromIndex, toIndex }: SortableGridDragEndParams<Item>) => {
    if (fromIndex !== toIndex) onMove(fromIndex, toIndex);
  },
});

/** Even without a delay the library waits for a frame, and would give up on a hand that has moved by then. */
const atOnce = { dragActivationDelay: 0, dragActivationFailOffset: 1000 };
const afterLongPress = { dragActivationDelay: 250 };

export function DraggableRows<Item>(props: ReorderProps<Item>) {
  return <Sortable.Grid {...gridProps(props)} {...atOnce} columns={1} rowGap={GAP} overDrag="vertical" />;
}

export function DraggableTiles<Item>(props: StripProps<Item>) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  // A finger has to rest first, so that a swipe still scrolls.
  const hasMouse = isBrowser && matchMedia('(pointer: fine)').matches;

  return (
    <Animated.ScrollView ref={scroller} {...stripProps(props)}>
      {props.leading}
      <Sortable.Grid
        {...gridProps(props)}
        {...(hasMouse ? atOnce : afterLongPress)}
        rows={1}
        rowHeight={props.height}
        columnGap={GAP}
        overDrag="horizontal"
        scrollableRef={scroller}
        autoScrollDirection="horizontal"
      />
    </Animated.ScrollView>
  );
}
