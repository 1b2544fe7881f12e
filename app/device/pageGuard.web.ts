import type { Unsubscribe } from './types';

export function guardPage(mustAsk: () => boolean): Unsubscribe {
  const ask = (event: BeforeUnloadEvent) => mustAsk() && event.preventDefault();
  addEventListener('beforeunload', ask);
  return () => removeEventListener('beforeunload', ask);
}
