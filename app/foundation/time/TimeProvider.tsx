import { createContext, type ReactNode, useMemo } from 'react';

import type { TimeSettings } from './makeTime';

/** Only the settings: dayjs and the zone data load with the first screen that calls `useTime`. */
export const TimeContext = createContext<TimeSettings | undefined>(undefined);

interface TimeProviderProps extends TimeSettings {
  children: ReactNode;
}

/** Give it the profile's settings and the language that the interface speaks: every date on screen follows them. */
export function TimeProvider({ timeZone, language, weekStartsOnMonday, isMilitary, children }: TimeProviderProps) {
  const settings = useMemo(
    () => ({ timeZone, language, weekStartsOnMonday, isMilitary }),
    [timeZone, language, weekStartsOnMonday, isMilitary],
  );
  return <TimeContext value={settings}>{children}</TimeContext>;
}
