import { useEffect, useState } from 'react';

/** Most waits are shorter, and a spinner would only flicker. */
const NOTICEABLE = 250;

/** True once something has been running for so long that the user should see it. */
export function useIsSlow(isRunning: boolean) {
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setIsSlow(true), NOTICEABLE);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isRunning]);

  return isRunning && isSlow;
}
