import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { CREATE_BUTTON_CLEARANCE } from '@/foundation/theme';
import { getTimeOnly, useTime } from '@/foundation/time';
import { CalendarGrid } from '../calendar/CalendarGrid';
import { calendarMode, getDaysOfWeekFromDate, hourKeys } from '../calendar/dates';
import { useCalendarEntries, type CalendarProps } from '../calendar/useCalendarEntries';
import { useCellPress } from '../calendar/useCellPress';
import { CalendarSheets, type CalendarSheetsHandle } from '../sheets/CalendarSheets';
import { useHolidays } from './useHolidays';
import { HOUR_HEIGHT, WeeklyHours } from './WeeklyHours';
import { WeeklyWeekDays } from './WeeklyWeekDays';

const mode = calendarMode.weekly;

export function Weekly({ date, paging, hasPredictions, timeslotVisible, onSwipe }: CalendarProps) {
  const time = useTime();
  const startDayAt = useAppSelector(state => state.users.userProfile?.settings.start_day_at);
  const sheets = useRef<CalendarSheetsHandle>(null);
  const [selected, setSelected] = useState<number>();
  const press = useCellPress(mode, sheets, setSelected);
  const holidays = useHolidays(date);
  const { posts, predictions, timeslots } = useCalendarEntries(paging, hasPredictions);

  // A selection ends with its week.
  const week = time.dayKey(time.wall(date).startOf('week'));
  const [selectedIn, setSelectedIn] = useState(week);
  if (selectedIn !== week) {
    setSelectedIn(week);
    setSelected(undefined);
  }

  return (
    <>
      <CalendarGrid
        paging={paging}
        onSwipe={onSwipe}
        startOffset={hourKeys.indexOf(getTimeOnly(startDayAt) ?? '') * HOUR_HEIGHT}
        head={
          <WeeklyWeekDays
            days={getDaysOfWeekFromDate(time, time.wall(date), holidays)}
            onDayPress={day => sheets.current?.openHolidays(day)}
          />
        }
      >
        <WeeklyHours
          firstDay={time.wall(date).startOf('week')}
          posts={time.groupByDayAndHour([...posts, ...predictions], post => post.scheduled_at)}
          timeslots={time.groupByDayAndHour(timeslots, timeslot => timeslot.time)}
          selected={selected}
          timeslotVisible={timeslotVisible}
          onPress={press}
        />
        <View style={{ height: CREATE_BUTTON_CLEARANCE }} />
      </CalendarGrid>
      <CalendarSheets ref={sheets} mode={mode} posts={posts} predictions={predictions} />
    </>
  );
}
