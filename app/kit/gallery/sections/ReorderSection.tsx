import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from '@/device/image';
import { showSuccess } from '@/foundation/banners';
import { radii } from '@/foundation/theme';
import { FormScreen, IconButton, Text, Touchable } from '../..';
import { ReorderList, ReorderStrip } from '../../reorder';
import { samplePicture } from '../samples';
import { Specimen } from '../Specimen';

const TILE = 88;

function useOrder(initial: string[]) {
  const [items, setItems] = useState(initial);
  const onMove = (from: number, to: number) => setItems(items.toSpliced(from, 1).toSpliced(to, 0, items[from] ?? ''));
  return { items, onMove, keyOf: String, nameOf: String };
}

export function ReorderSection() {
  const tiles = useOrder(['A', 'B', 'C', 'D', 'E']);
  const rows = useOrder(['Spring', 'Summer', 'Autumn', 'Winter']);

  return (
    <FormScreen>
      <Specimen name="ReorderStrip">
        <ReorderStrip
          {...tiles}
          height={TILE}
          leading={<IconButton icon="plus" label="Add" style={styles.add} />}
          renderItem={name => (
            <Touchable aria-label={`Open ${name}`} onPress={() => showSuccess(`Opened ${name}`)}>
              <Image source={samplePicture(name.charCodeAt(0) * 70)} draggable={false} style={styles.tile} />
            </Touchable>
          )}
        />
        <Text>{tiles.items.join(' ')}</Text>
      </Specimen>
      <Specimen name="ReorderList">
        <ReorderList
          {...rows}
          canDrag={name => name !== 'Winter'}
          renderItem={name => <Text variant="body">{name}</Text>}
        />
        <Text>{rows.items.join(' ')}</Text>
      </Specimen>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  add: { alignSelf: 'center' },
  tile: { width: TILE, height: TILE, borderRadius: radii.md },
});
