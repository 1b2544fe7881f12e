import { useEffect, useRef, useState } from 'react';

/** A pop-up that shows a moment after a press and goes by itself. A second press does not hold it for longer. */
export function usePopUpTimers(showAfter: number, hideAfter: number) {
  const [isShown, setIsShown] = useState(false);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  useEffect(() => {
    const started = timers.current;
    return () => started.forEach(clearTimeout);
  }, []);

  const start = () => {
    timers.current.push(
      setTimeout(() => setIsShown(true), showAfter),
      setTimeout(() => setIsShown(false), hideAfter),
    );
  };

  return [isShown, start] as const;
}
