import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { useTime } from '@/foundation/time';
import { getHolidays } from '../actions';
import { generateMonthsForCalendarHolidays } from '../calendar/dates';
import { LOAD_WAIT } from '../tab/question';

/** The holidays around the week of `date`, once they have come. A week that is over has none. */
export function useHolidays(date: number) {
  const dispatch = useAppDispatch();
  const time = useTime();
  const holidays = useAppSelector(state => state.holidays.holidays);
  const [answeredFor, setAnsweredFor] = useState<string>();
  const weekOf = time.dayKey(time.wall(date).startOf('week'));

  useEffect(() => {
    const timer = setTimeout(async () => {
      const shown = time.wall(date);
      const months = generateMonthsForCalendarHolidays(shown, time.wall());
      if (months.length > 0 && succeeded(await dispatch(getHolidays(months, shown.year())))) setAnsweredFor(weekOf);
    }, LOAD_WAIT);
    return () => clearTimeout(timer);
  }, [dispatch, time, date, weekOf]);

  return answeredFor === weekOf ? holidays : undefined;
}
