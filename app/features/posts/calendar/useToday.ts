import { useEffect, useState } from 'react';
import { onReturn } from '@/device/appState';
import { useTime } from '@/foundation/time';

/** The start of the user's day. It moves on at midnight: the tab may stay open for days. */
export function useToday() {
  const time = useTime();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const midnight = time.instant(time.wall(now).startOf('day').add(1, 'day'));
    const turn = () => setNow(Math.max(Date.now(), midnight));
    const timer = setTimeout(turn, midnight - Date.now());
    // The timer stands still while a phone sleeps.
    const stop = onReturn(() => Date.now() >= midnight && turn());
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [time, now]);

  return time.wall(now).startOf('day');
}
