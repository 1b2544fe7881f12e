import { createContext, type ReactNode, use, useMemo } from 'react';

import { makeTime, type Time, type TimeSettings } from './makeTime';

const TimeContext = createContext<Time | undefined>(undefined);

interface TimeProviderProps extends TimeSettings {
  children: ReactNode;
}

/** Give it the profile's settings and the language that the interface speaks: every date on screen follows them. */
export function TimeProvider({ timeZone, language, weekStartsOnMonday, isMilitary, children }: TimeProviderProps) {
  const time = useMemo(
    () => makeTime({ timeZone, language, weekStartsOnMonday, isMilitary }),
    [timeZone, language, weekStartsOnMonday, isMilitary],
  );
  return <TimeContext value={time}>{children}</TimeContext>;
}

export function useTime(): Time {
  const time = use(TimeContext);
  if (!time) throw new Error('useTime needs a TimeProvider above it.');
  return time;
}
