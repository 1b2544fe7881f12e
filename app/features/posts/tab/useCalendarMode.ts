import { useEffect, useState } from 'react';
import { getAsyncStorageData, setAsyncStorageData } from '@/core/storage';
import { asyncStorageKeys } from '@/foundation/tables/storageKeys';
import { calendarMode, type CalendarMode } from '../calendar/dates';

export interface ModeChoice {
  mode: CalendarMode;
  /** Its posts are asked for without the usual wait. */
  loadsAtOnce: boolean;
}

/** The tab's view, once the stored one has been read. An undated state turns it into the list, which isn't stored. */
export function useCalendarMode(needsList: boolean) {
  const [choice, setChoice] = useState<ModeChoice>();
  if (needsList && choice && choice.mode !== calendarMode.daily) setChoice({ ...choice, mode: calendarMode.daily });

  useEffect(() => {
    void getAsyncStorageData(asyncStorageKeys.calendarMode).then(stored => {
      const isChosen = stored === calendarMode.weekly || stored === calendarMode.daily;
      setChoice({ mode: isChosen ? stored : calendarMode.monthly, loadsAtOnce: isChosen });
    });
  }, []);

  const chooseMode = (mode: CalendarMode) => {
    void setAsyncStorageData(asyncStorageKeys.calendarMode, mode);
    if (mode !== choice?.mode) setChoice({ mode, loadsAtOnce: mode !== calendarMode.weekly });
  };

  return { choice, chooseMode };
}
