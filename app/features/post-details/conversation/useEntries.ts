import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { isSame } from '@/foundation/utils/isSame';

/** If both are missing, the call was dropped. */
interface Loaded<Entry> {
  entries?: Entry[];
  failure?: string;
}

interface Held<Entry> {
  subject: Id | undefined;
  entries: Entry[];
  isLoading: boolean;
  failure?: string;
  /** They came by `renew`, which leaves the reader where they are. */
  isRenewed?: boolean;
}

/**
 * The notes or comments on `subject`, loaded again whenever it changes; without one there are none. Only the newest
 * load counts, and an answer about an earlier subject is dropped.
 */
export function useEntries<Entry extends { id: Id }>(
  subject: Id | undefined,
  ask: (subject: Id, isRenewed: boolean) => Promise<Loaded<Entry>>,
) {
  const fresh: Held<Entry> = { subject, entries: [], isLoading: subject !== undefined };
  const [held, setHeld] = useState(fresh);
  const newestLoad = useRef(0);
  if (held.subject !== subject) setHeld(fresh);

  const change = (next: (now: Held<Entry>) => Partial<Held<Entry>>) =>
    setHeld(now => (now.subject === subject ? { ...now, ...next(now) } : now));

  async function load(isRenewed = false) {
    if (subject === undefined) return false;
    const thisLoad = ++newestLoad.current;
    const { entries, failure } = await ask(subject, isRenewed);
    if (thisLoad === newestLoad.current)
      change(now => ({
        entries: entries && !isSame(entries, now.entries) ? entries : now.entries,
        failure,
        isLoading: false,
        isRenewed,
      }));
    return failure === undefined;
  }

  const loadFirst = useEffectEvent(() => load());
  useEffect(() => void loadFirst(), [subject]);

  return {
    entries: held.entries,
    /** The entries, but only once all of them are loaded. */
    loaded: subject === undefined || held.isLoading || held.failure !== undefined ? undefined : held.entries,
    isLoading: held.isLoading,
    failure: held.failure,
    isRenewed: held.isRenewed,
    /** Tells whether it went without a failure. */
    reload: () => {
      change(() => ({ isLoading: subject !== undefined }));
      return load();
    },
    /** Reloads without showing it, so as not to disturb a reader. */
    renew: () => load(true),
    /** Replaces the entry that has the same id, or adds a new one at the end. */
    put: (entry: Entry) =>
      change(({ entries }) => ({
        isRenewed: false,
        entries: entries.some(({ id }) => sameId(id, entry.id))
          ? entries.map(other => (sameId(other.id, entry.id) ? entry : other))
          : [...entries, entry],
      })),
    remove: (entryId: Id) =>
      change(({ entries }) => ({ isRenewed: false, entries: entries.filter(({ id }) => !sameId(id, entryId)) })),
  };
}
