import { useState } from 'react';
import type { Id } from '@/foundation/records';

/** The pictures that the user has ticked, in the order of the taps. */
export function useChoice<Item extends { id: Id }>() {
  const [items, setItems] = useState<readonly Item[]>([]);
  const toggle = (item: Item) =>
    setItems(held =>
      held.some(({ id }) => id === item.id) ? held.filter(({ id }) => id !== item.id) : [...held, item],
    );

  return { items, toggle, has: (item: Item) => items.some(({ id }) => id === item.id), clear: () => setItems([]) };
}
