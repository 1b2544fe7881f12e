import { ScrollView, View } from 'react-native';
import { Grip } from './Grip';
import { GAP, stripProps, type StripProps } from './reorderProps';
import { useDragging } from './useDragging';

/** Tiles in a row that scrolls sideways. Give pictures in them `draggable={false}`, or the browser drags those. */
export function ReorderStrip<Item>(props: StripProps<Item>) {
  const { items, keyOf, renderItem, leading, height } = props;
  const dragging = useDragging();
  if (dragging === undefined) return <View style={{ height: height + 2 * GAP }} />;

  const renderTile = (item: Item, index: number) => (
    <Grip key={keyOf(item)} dragging={dragging} list={props} item={item} index={index}>
      {renderItem(item, index)}
    </Grip>
  );

  if (dragging) return <dragging.DraggableTiles {...props} renderItem={renderTile} />;
  return (
    <ScrollView {...stripProps(props)}>
      {leading}
      {items.map(renderTile)}
    </ScrollView>
  );
}
