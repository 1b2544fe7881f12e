import { useEffect, useRef } from 'react';

/** Gives a function that runs a step at once, or, while routes are held back, as soon as they no longer are. */
export function useWhenFree(isHeldBack: boolean) {
  const waiting = useRef<() => void>(undefined);

  useEffect(() => {
    if (isHeldBack) return;
    const step = waiting.current;
    waiting.current = undefined;
    step?.();
  }, [isHeldBack]);

  return (step: () => void) => {
    if (isHeldBack) waiting.current = step;
    else step();
  };
}
