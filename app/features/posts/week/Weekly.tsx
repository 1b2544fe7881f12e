import { useMemo, useRef } from 'react';
import { useAppSelector } from '@/core/hooks';
import { getTimeOnly, useTime } from '@/foundation/time';
import { CalendarGrid } from '../calendar/CalendarGrid';
import { calendarMode, getDaysOfWeekFromDate, hourKeys } from '../calendar/dates';
import { useCalendarEntries, type CalendarProps } from '../calendar/useCalendarEntries';
import { CalendarSheets, type CalendarSheetsHandle } from '../sheets/CalendarSheets';
import { useHolidays } from './useHolidays';
import { HOUR_HEIGHT, WeeklyHours } from './WeeklyHours';
import { WeeklyWeekDays } from './WeeklyWeekDays';

const mode = calendarMode.weekly;

export function Weekly({ date, paging, hasPredictions, timeslotVisible, onSwipe }: CalendarProps) {
  const time = useTime();
  const startDayAt = useAppSelector(state => state.users.userProfile?.settings.start_day_at);
  const sheets = useRef<CalendarSheetsHandle>(null);
  const holidays = useHolidays(date);
  const { posts, predictions, timeslots } = useCalendarEntries(paging, hasPredictions);

  // Memoised by hand: the compiler takes dates for mutable, and would redo all three whenever one changes.
  const days = useMemo(() => getDaysOfWeekFromDate(time, time.wall(date)).map(day => day.date), [time, date]);
  const postsByHour = useMemo(
    () => time.groupByDayAndHour([...posts, ...predictions], post => post.scheduled_at),
    [time, posts, predictions],
  );
  const timeslotsByHour = useMemo(() => time.groupByDayAndHour(timeslots, slot => slot.time), [time, timeslots]);

  return (
    <>
      <CalendarGrid
        paging={paging}
        onSwipe={onSwipe}
        startOffset={() => hourKeys.indexOf(getTimeOnly(startDayAt) ?? '') * HOUR_HEIGHT}
        head={
          <WeeklyWeekDays
            days={getDaysOfWeekFromDate(time, time.wall(date), holidays)}
            onDayPress={day => sheets.current?.openHolidays(day)}
          />
        }
      >
        <WeeklyHours
          days={days}
          posts={postsByHour}
          timeslots={timeslotsByHour}
          timeslotVisible={timeslotVisible}
          sheets={sheets}
        />
      </CalendarGrid>
      <CalendarSheets ref={sheets} mode={mode} posts={posts} predictions={predictions} />
    </>
  );
}
