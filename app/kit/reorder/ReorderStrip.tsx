import { ScrollView } from 'react-native';
import { Grip } from './Grip';
import { stripProps, type StripProps } from './reorderProps';
import { useDragging } from './useDragging';

/** Tiles in a row that scrolls sideways. Give pictures in them `draggable={false}`, or the browser drags those. */
export function ReorderStrip<Item>(props: StripProps<Item>) {
  const { items, keyOf, renderItem, leading } = props;
  const dragging = useDragging();

  const renderTile = (item: Item, index: number) => (
    <Grip key={keyOf(item)} list={props} item={item} index={index}>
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
