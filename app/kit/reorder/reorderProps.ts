import type { ReactNode } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import { isBrowser } from '@/device/platform';
import { spacing } from '@/foundation/theme';
import { sideways } from '../scrolling/Strip';

export const GAP = spacing.sm;

export interface ReorderProps<Item> {
  items: readonly Item[];
  /** Must follow the item when it moves: no index, and no text that the user edits. */
  keyOf: (item: Item) => string;
  /** What screen readers call the item. */
  nameOf: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Other items can still be moved past one that can't be dragged itself. */
  canDrag?: (item: Item) => boolean;
  /** Not called for a drag that ends where it began. */
  onMove: (from: number, to: number) => void;
}

export interface StripProps<Item> extends ReorderProps<Item> {
  /** The height of every tile. The widths may differ. */
  height: number;
  /** Stands before the tiles and stays there, such as a tile that adds another one. */
  leading?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export const stripProps = <Item>({ contentContainerStyle }: StripProps<Item>): ScrollViewProps => ({
  ...sideways,
  // A mouse drags the tiles, so it needs the bar to scroll.
  showsHorizontalScrollIndicator: isBrowser,
  // The padding is room for the tile that is lifted.
  contentContainerStyle: [{ paddingVertical: GAP, paddingHorizontal: GAP, gap: GAP }, contentContainerStyle],
});
