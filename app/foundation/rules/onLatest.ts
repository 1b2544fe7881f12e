import type { Id } from '../records';
import { isSame } from '../utils/isSame';
import { sameId } from './ids';

// For records that can only be saved as a whole: sent as shown, they would undo what others have changed since.

/** An entry of a list: a record, or a plain text. */
type Entry = { id?: Id; name?: string };
type Lists = Record<string, Entry[] | null | undefined>;

export const isChanged = (known: readonly unknown[], edited: unknown) => !known.every(value => isSame(value, edited));

/**
 * The record as the service has it now, with the user's changes. `known` is the record as it was shown, and as it was
 * sent since without an answer. That may have gone through, so what differs from any of them counts as changed.
 */
export function onLatest<Fields extends object>(known: readonly Fields[], edited: Fields, latest: Fields): Fields {
  const changes = Object.entries(edited).flatMap(([key, value]) => {
    const before = known.map(record => (record as Lists)[key]);
    if (!isChanged(before, value)) return [];
    return [[key, Array.isArray(value) ? listOnLatest(before, value, (latest as Lists)[key] ?? []) : value]];
  });
  return { ...latest, ...Object.fromEntries(changes) };
}

/** Merges entry by entry: adding, changing or removing one leaves the others as the service has them. */
function listOnLatest(known: readonly Lists[string][], edited: readonly Entry[], latest: readonly Entry[]) {
  const findIn = (list: readonly Entry[] | null | undefined, entry: Entry) =>
    list?.find(listed => isOne(listed, entry));
  return [
    ...edited.flatMap(entry => {
      const before = known.flatMap(list => findIn(list, entry) ?? []);
      const now = findIn(latest, entry);
      // An entry that was typed may have got its id since. Sent without the id, it would be made once more.
      if (before.length < known.length)
        return entry.id === undefined && now?.id !== undefined ? { ...entry, id: now.id } : entry;
      if (!now) return [];
      return isChanged(before, entry) ? onLatest(before, entry, now) : now;
    }),
    ...latest.filter(entry => ![edited, ...known].some(list => findIn(list, entry))),
  ];
}

/** What the user has just typed has no id yet. */
function isOne(one: Entry, other: Entry) {
  if (one.id !== undefined && other.id !== undefined) return sameId(one.id, other.id);
  return isSame(one.name ?? one, other.name ?? other);
}
