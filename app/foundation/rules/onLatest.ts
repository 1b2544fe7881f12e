import type { Id } from '../records';
import { isSame } from '../utils/isSame';
import { sameId } from './ids';

/** An entry of a list: a record, or a plain text. */
type Entry = { id?: Id; name?: string };
type Lists = Record<string, Entry[] | null | undefined>;

/**
 * For a record that can only be saved as a whole: as the service has it now, with what the user has changed since it was
 * `shown`. Sent as shown, it would undo what others have changed meanwhile.
 */
export function onLatest<Fields extends object>(shown: Fields, edited: Fields, latest: Fields): Fields {
  const changes = Object.entries(edited).flatMap(([key, value]) => {
    const [before, now] = [shown, latest].map(record => (record as Lists)[key]);
    if (isSame(before, value)) return [];
    return [[key, Array.isArray(value) ? listOnLatest(before ?? [], value, now ?? []) : value]];
  });
  return { ...latest, ...Object.fromEntries(changes) };
}

/** Adding, changing or removing one entry leaves the others as the service has them. */
function listOnLatest(shown: readonly Entry[], edited: readonly Entry[], latest: readonly Entry[]) {
  const findIn = (list: readonly Entry[], entry: Entry) => list.find(listed => isOne(listed, entry));
  return [
    ...edited.flatMap(entry => {
      const [before, now] = [findIn(shown, entry), findIn(latest, entry)];
      if (now === undefined) return before === undefined ? entry : [];
      // What was typed may have got its id since. Sent without the id, it would be made once more.
      return entry.id === undefined || isSame(before, entry) ? now : entry;
    }),
    ...latest.filter(entry => [shown, edited].every(list => findIn(list, entry) === undefined)),
  ];
}

/** What the user has just typed has no id yet. */
function isOne(one: Entry, other: Entry) {
  if (one.id !== undefined && other.id !== undefined) return sameId(one.id, other.id);
  return isSame(one.name ?? one, other.name ?? other);
}
