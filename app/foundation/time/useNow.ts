import { useEffect, useState } from 'react';

import { onReturn } from '@/device/appState';

import { MINUTE } from './zones';

/** For texts such as "2 hours ago": if a component reads the clock itself, React Compiler keeps its first answer. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const renew = () => setNow(Date.now());
    const timer = setInterval(renew, MINUTE);
    const stop = onReturn(renew);
    return () => {
      clearInterval(timer);
      stop();
    };
  }, []);

  return now;
}
