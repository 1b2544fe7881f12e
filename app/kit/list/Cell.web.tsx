import { useLayoutEffect, useRef, useState, type RefObject } from 'react';
import { View, type LayoutChangeEvent, type ViewProps } from 'react-native';

/** Puts a cell and its siblings into the list's order. The one with the focus isn't moved, since it would lose it. */
function sortSiblings(cell: HTMLElement) {
  const placeOf = ({ dataset }: HTMLElement) => Number(dataset.place);
  const cells = [...(cell.parentElement?.children ?? [])] as HTMLElement[];
  cells.sort((one, other) => placeOf(one) - placeOf(other));

  // Mostly a few cells have gone from one end to the other. So if none has the focus, the middle one stays in place.
  const focused = cells.findIndex(one => one.contains(document.activeElement));
  const still = focused < 0 ? cells.length >> 1 : focused;
  for (let at = still + 1; at < cells.length; at++) {
    if (cells[at - 1]!.nextSibling !== cells[at]) cells[at - 1]!.after(cells[at]!);
  }
  for (let at = still - 1; at >= 0; at--) {
    if (cells[at + 1]!.previousSibling !== cells[at]) cells[at + 1]!.before(cells[at]!);
  }
}

interface Props extends ViewProps {
  index: number;
  ref: RefObject<View | null>;
}

/**
 * A row's outermost view. The list reuses it for rows further on but leaves its element where it was, while Tab and
 * screen readers follow the order of the elements.
 */
export function Cell({ index, ref, onLayout, ...props }: Props) {
  useLayoutEffect(() => sortSiblings(ref.current as unknown as HTMLElement), [ref, index]);
  // A browser reports a size a moment late, to the `onLayout` from before. By then the cell may hold another row, and the
  // list may have fewer rows than the earlier one's index: it would throw.
  const latest = useRef(onLayout);
  useLayoutEffect(() => void (latest.current = onLayout));
  const [report] = useState(() => (event: LayoutChangeEvent) => latest.current?.(event));
  const place: object = { dataSet: { place: index } };
  return <View ref={ref} onLayout={report} {...place} {...props} />;
}
