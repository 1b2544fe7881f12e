import type { Unsubscribe } from './types';

/** With `keepUnheard`, the newest event that found no listener goes to the first one that comes. */
export function createChannel<Event>({ keepUnheard = false } = {}) {
  const listeners = new Set<(event: Event) => void>();
  let unheard: Event[] = [];
  return {
    emit(event: Event) {
      if (keepUnheard && listeners.size === 0) unheard = [event];
      for (const listener of listeners) listener(event);
    },
    listen(listener: (event: Event) => void): Unsubscribe {
      listeners.add(listener);
      for (const event of unheard.splice(0)) listener(event);
      return () => void listeners.delete(listener);
    },
  };
}
