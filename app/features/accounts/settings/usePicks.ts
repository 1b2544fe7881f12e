import { useState } from 'react';

interface Named {
  id: number;
  name?: string;
}

const holds = (list: readonly Named[], { id }: Named) => list.some(entry => entry.id === id);

/** What a search menu offers: the candidates that are not picked yet, and whose name holds the text anywhere. */
export function usePicks<Item extends Named>(candidates: readonly Item[], picked: readonly Named[]) {
  const [text, setText] = useState('');
  const [returned, setReturned] = useState<Item[]>([]);

  const term = text.toLowerCase();
  const found = candidates.filter(item => (item.name ?? '').toLowerCase().includes(term) && !holds(returned, item));

  return {
    text,
    choices: [...found, ...returned].filter(item => !holds(picked, item)),
    search: (next: string) => {
      setText(next);
      setReturned([]);
    },
    /** Offers a former pick at the end, whatever the text, until the next search. */
    putBack: (item: Item) => setReturned([...returned.filter(({ id }) => id !== item.id), item]),
  };
}
