import type { Id } from '../records';
import { isSame } from '../utils/isSame';
import { sameId } from './ids';

// For what the service takes only whole: sent as it was shown, it would take back what others have changed since.

/** An entry of a list: a record, or a plain text. */
type Entry = { id?: Id; name?: string };
type Lists = Record<string, Entry[] | null | undefined>;

const isChanged = (known: readonly unknown[], edited: unknown) => !known.every(value => isSame(value, edited));

/**
 * The record as the service has it now, with what the user has changed. `known` is the record as it was shown, and as it
 * was sent since without an answer: that may have gone through, so what differs from any of them counts as changed.
 */
export function onLatest<Fields extends object>(known: readonly Fields[], edited: Fields, latest: Fields): Fields {
  const changes = Object.entries(edited).flatMap(([key, value]) => {
    const before = known.map(record => (record as Lists)[key]);
    if (!isChanged(before, value)) return [];
    return [[key, Array.isArray(value) ? listOnLatest(before, value, (latest as Lists)[key] ?? []) : value]];
  });
  return { ...latest, ...Object.fromEntries(changes) };
}

/** Whoever adds, changes or removes an entry does so for that one alone. */
function listOnLatest(known: readonly Lists[string][], edited: readonly Entry[], latest: readonly Entry[]) {
  const findIn = (list: readonly Entry[] | null | undefined, entry: Entry) =>
    list?.find(listed => isOne(listed, entry));
  return [
    ...edited.flatMap(entry => {
      const before = known.flatMap(list => findIn(list, entry) ?? []);
      const now = findIn(latest, entry);
      // What was typed may have got its id since. Without it, the service would make it once more.
      if (before.length < known.length) return entry.id === undefined && now ? now : entry;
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
