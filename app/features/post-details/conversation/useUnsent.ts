import { useSyncExternalStore, type SetStateAction } from 'react';
import { useAppSelector } from '@/core/hooks';
import type { Id } from '@/foundation/records';
import { observable } from '@/foundation/utils/observable';

const unsent = observable<ReadonlyMap<string, unknown>>(new Map());

/**
 * `useState` for unsent text that outlives its screen. The text is still there when the user comes back, even if the
 * service refused it only after they had left.
 */
export function useUnsent<Value>(place: readonly (string | Id | undefined)[], initial: Value) {
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const key = [userId, ...place].join(' ');
  const read = () => unsent.get().get(key) as Value | undefined;
  const held = useSyncExternalStore(unsent.subscribe, read);

  function change(next: SetStateAction<Value>) {
    const value = next instanceof Function ? next(read() ?? initial) : next;
    const all = new Map(unsent.get());
    if (value === initial) all.delete(key);
    else all.set(key, value);
    unsent.set(all);
  }

  return [held ?? initial, change] as const;
}
