import { useMemo } from 'react';
import { dateFormat, useNow, useTime } from '@/foundation/time';

/** The start of the user's day. The value stays the same until midnight, so that no minute redraws a calendar. */
export function useToday() {
  const time = useTime();
  const day = time.wall(useNow()).format(dateFormat.dateFormatWithDashes);
  return useMemo(() => time.wall(day).startOf('day'), [time, day]);
}
