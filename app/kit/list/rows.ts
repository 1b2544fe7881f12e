export type KeyOf<Item> = (item: Item) => string | number;

export interface Section<Item> {
  /** Translated, and different for each section. */
  title: string;
  data: readonly Item[];
}

export type Row<Item> = { key: string } & ({ item: Item; index: number } | { section: Section<Item> });

export const itemRowKey = (key: string | number) => `item ${key}`;

/** A record that is added while the user scrolls pushes another one from the end of a page onto the next. */
export function withoutDoubles<Item>(items: readonly Item[], keyOf: KeyOf<Item>, seen = new Set<string>()): Item[] {
  return items.filter(item => {
    const key = String(keyOf(item));
    return !seen.has(key) && Boolean(seen.add(key));
  });
}

/** A first page replaces what is held. A later one adds what is new: pages shift while the user reads and deletes. */
export const joinPage = <Item>(
  held: readonly Item[] | undefined,
  page: readonly Item[],
  isFirst: boolean,
  keyOf: KeyOf<Item>,
) => withoutDoubles([...(isFirst ? [] : (held ?? [])), ...page], keyOf);

/** One flat list, with a head before each section that has records. */
export function rowsOf<Item>(items: readonly Item[], sections: readonly Section<Item>[], keyOf: KeyOf<Item>) {
  const seen = new Set<string>();
  const itemRows = (records: readonly Item[]): Row<Item>[] =>
    withoutDoubles(records, keyOf, seen).map((item, index) => ({ key: itemRowKey(keyOf(item)), item, index }));

  return itemRows(items).concat(
    sections.flatMap(section => {
      const rows = itemRows(section.data);
      // The first head always has the same key. With a new key, a new first section would stay hidden above the view.
      const isFirst = seen.size === rows.length;
      return rows.length === 0 ? [] : [{ key: isFirst ? 'head' : `head ${section.title}`, section }, ...rows];
    }),
  );
}
