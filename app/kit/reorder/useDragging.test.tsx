import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { loadDragging, ReorderList, ReorderStrip } from '.';
import type { ReorderProps } from './reorderProps';

jest.mock('./dragging', () => {
  const Draggable = ({ items, renderItem }: ReorderProps<string>) => items.map(renderItem);
  return { DraggableTiles: Draggable, DraggableRows: Draggable, Handle: 'Handle' };
});

test('tiles and rows are built once, though the drag library arrives after them', async () => {
  const onBuilt = jest.fn();
  function Item({ name }: { name: string }) {
    useEffect(() => onBuilt(name), [name]);
    return null;
  }
  const list = { keyOf: String, nameOf: String, onMove: () => {}, renderItem: (name: string) => <Item name={name} /> };
  render(
    <>
      <ReorderStrip {...list} items={['tile']} height={80} />
      <ReorderList {...list} items={['row']} />
    </>,
  );
  await act(loadDragging);

  expect(onBuilt.mock.calls).toEqual([['tile'], ['row']]);
});
