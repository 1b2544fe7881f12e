import type { Id } from '../records';
import { isSame } from '../utils/isSame';
import { sameId } from './ids';

// For what the service takes only whole: sent as it was shown, it would take back what others have changed since.

/** The record as the service has it now, with what the user has changed since it was `shown`. */
export function onLatest<Fields extends object>(shown: Fields, edited: Fields, latest: Fields): Fields {
  const changes = Object.entries(edited).filter(([key, value]) => !isSame(value, shown[key as keyof Fields]));
  return { ...latest, ...Object.fromEntries(changes) };
}

/** The same for a list: whoever adds, changes or removes an entry does so for that one alone. New ones have no id yet. */
export function listOnLatest<Entry extends { id?: Id }>(
  shown: readonly Entry[] = [],
  edited: readonly Entry[],
  latest: readonly Entry[] = [],
): Entry[] {
  const findIn = (list: readonly Entry[], { id }: Entry) => list.find(listed => sameId(listed.id, id));
  return [
    ...edited.flatMap(entry => {
      const before = findIn(shown, entry);
      const now = findIn(latest, entry);
      if (!before) return entry;
      return now ? onLatest(before, entry, now) : [];
    }),
    ...latest.filter(entry => !findIn(shown, entry) && !findIn(edited, entry)),
  ];
}
