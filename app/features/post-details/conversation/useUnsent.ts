import { useSyncExternalStore } from 'react';
import { useAppSelector } from '@/core/hooks';
import type { Id } from '@/foundation/records';
import { observable } from '@/foundation/utils/observable';

const unsent = observable<ReadonlyMap<string, unknown>>(new Map());

/**
 * What is being written and has not gone out yet: a state that outlives its screen. So it is there again when the user
 * comes back, also where the service refuses it only after the screen was left.
 */
export function useUnsent<Value>(place: readonly (string | Id | undefined)[], initial: Value) {
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const key = [userId, ...place].join(' ');
  const held = useSyncExternalStore(unsent.subscribe, () => unsent.get().get(key) as Value | undefined);

  function change(next: (now: Value) => Value) {
    const all = new Map(unsent.get());
    const value = next((all.get(key) as Value | undefined) ?? initial);
    if (value === initial) all.delete(key);
    else all.set(key, value);
    unsent.set(all);
  }

  return [held ?? initial, change] as const;
}
