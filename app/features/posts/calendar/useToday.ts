import { useEffect, useState } from 'react';
import { useTime } from '@/foundation/time';

/** The start of the user's day. It moves on at midnight: the tab may stay open for days. */
export function useToday() {
  const time = useTime();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const midnight = time.instant(time.wall(now).startOf('day').add(1, 'day'));
    const timer = setTimeout(() => setNow(Math.max(Date.now(), midnight)), midnight - Date.now());
    return () => clearTimeout(timer);
  }, [time, now]);

  return time.wall(now).startOf('day');
}
