import { useRef } from 'react';

/** Starts each piece of work when the one before has ended: for changes of which the last one must win. */
export function useInTurn() {
  const last = useRef<Promise<void>>(undefined);
  return (work: () => Promise<void>) => {
    last.current = last.current?.then(work, work) ?? work();
    return last.current;
  };
}
