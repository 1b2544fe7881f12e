import { useEffect, useState } from 'react';

import { onReturn } from '@/device/appState';

import { MINUTE } from './zones';

/** For what is told by its age: a component that asked the clock itself would keep its first answer. */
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
