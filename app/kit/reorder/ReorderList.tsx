import { StyleSheet, View } from 'react-native';
import { sharedStyles } from '@/foundation/theme';
import { keepSheetStill } from '../overlays/keepSheetStill';
import { Grip } from './Grip';
import { GAP, type ReorderProps } from './reorderProps';
import { useDragging } from './useDragging';

/** A few rows, each dragged by the grip before it: a long press on the row itself belongs to the field in it. */
export function ReorderList<Item>(props: ReorderProps<Item>) {
  const { items, keyOf, renderItem } = props;
  const dragging = useDragging();
  if (dragging === undefined) return null;

  const renderRow = (item: Item, index: number) => (
    <View key={keyOf(item)} style={styles.row}>
      <View {...keepSheetStill}>
        <Grip dragging={dragging} list={props} item={item} index={index} />
      </View>
      <View style={sharedStyles.fill}>{renderItem(item, index)}</View>
    </View>
  );

  if (!dragging) return <View style={styles.list}>{items.map(renderRow)}</View>;
  return <dragging.DraggableRows {...props} renderItem={renderRow} />;
}

const styles = StyleSheet.create({
  list: { gap: GAP },
  row: { flexDirection: 'row', alignItems: 'center' },
});
