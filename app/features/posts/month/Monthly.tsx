import { memo, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Post, Timeslot } from '@/foundation/records';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { useTime } from '@/foundation/time';
import { useTranslation } from '@/i18n';
import { Text } from '@/kit';
import { CalendarCell, type CellProps } from '../calendar/CalendarCell';
import { CalendarGrid } from '../calendar/CalendarGrid';
import { calendarMode, generateDateMatrix, weekdayNames, type Cell, type MonthDay } from '../calendar/dates';
import { DayNumber } from '../calendar/DayNumber';
import { useCalendarEntries, type CalendarProps } from '../calendar/useCalendarEntries';
import { useCellPress, useOpenFrom, type SheetsRef } from '../calendar/useCellPress';
import { useToday } from '../calendar/useToday';
import { CalendarSheets, type CalendarSheetsHandle } from '../sheets/CalendarSheets';

const mode = calendarMode.monthly;

const WEEK_HEIGHT = normalize(76);

export function Monthly({ date, paging, hasPredictions, timeslotVisible, onSwipe }: CalendarProps) {
  const time = useTime();
  const today = useToday();
  const sheets = useRef<CalendarSheetsHandle>(null);
  const { posts, predictions, timeslots } = useCalendarEntries(paging, hasPredictions);

  // Each is memoised by itself, so that an answer redraws only the days for which it brings something.
  const weeks = useMemo(() => generateDateMatrix(time, { date: time.wall(date), today }), [time, date, today]);
  const postsByDay = useMemo(
    () => time.groupByDay([...posts, ...predictions], post => post.scheduled_at),
    [time, posts, predictions],
  );
  // Without room for all weeks, this week is scrolled into view, with the next one if both fit.
  const presentWeek = weeks.findIndex(week => week.some(day => day.isCurrentDate && !day.disabled));
  const startOffset = (height: number) =>
    Math.min(presentWeek * WEEK_HEIGHT, Math.min(presentWeek + 2, weeks.length) * WEEK_HEIGHT - height);
  const timeslotsByDay = useMemo(() => time.groupByDay(timeslots, slot => slot.time), [time, timeslots]);

  return (
    <>
      <CalendarGrid paging={paging} onSwipe={onSwipe} startOffset={startOffset} date={date} head={<MonthlyWeekdays />}>
        <MonthlyWeeks
          weeks={weeks}
          posts={postsByDay}
          timeslots={timeslotsByDay}
          timeslotVisible={timeslotVisible}
          sheets={sheets}
        />
      </CalendarGrid>
      <CalendarSheets ref={sheets} mode={mode} posts={posts} predictions={predictions} />
    </>
  );
}

function MonthlyWeekdays() {
  const time = useTime();
  const { translate } = useTranslation();
  return (
    <View aria-hidden style={styles.weekdays}>
      {weekdayNames(time).map(name => (
        <Text key={name} variant="badge" color="textMuted" align="center" style={sharedStyles.fill}>
          {translate(name)}
        </Text>
      ))}
    </View>
  );
}

interface WeeksProps {
  weeks: MonthDay[][];
  posts: Record<string, Post[]>;
  timeslots: Record<string, Timeslot[]>;
  timeslotVisible: boolean;
  sheets: SheetsRef;
}

/** Keyed by their place, so that the next month uses the same cells again. */
function MonthlyWeeks({ weeks, posts, timeslots, timeslotVisible, sheets }: WeeksProps) {
  const [selected, setSelected] = useState<number>();
  const press = useCellPress(mode, sheets, setSelected);
  const openFrom = useOpenFrom(mode);

  return weeks.map((week, row) => (
    <View key={row} style={styles.week}>
      {week.map((day, column) => (
        <MonthlyDay
          key={column}
          day={day}
          posts={posts[day.key]}
          timeslots={timeslots[day.key]}
          isSelected={day.fullDate.valueOf() === selected}
          isOpen={day.fullDate.valueOf() >= openFrom}
          timeslotVisible={timeslotVisible}
          onPress={press}
        />
      ))}
    </View>
  ));
}

type DayProps = CellProps & Omit<Cell, 'fullDate'> & { day: MonthDay };

const MonthlyDay = memo(function MonthlyDay({ day, posts, timeslots, ...cellProps }: DayProps) {
  return (
    <CalendarCell
      cell={{ fullDate: day.fullDate, posts, timeslots }}
      mode={mode}
      isShaded={day.disabled}
      isToday={day.isCurrentDate}
      {...cellProps}
    >
      <DayNumber
        number={day.fullDate.date()}
        isToday={day.isCurrentDate}
        isFaint={day.disabled || day.isPreviousDate}
        isSelected={cellProps.isSelected}
      />
    </CalendarCell>
  );
});

const styles = StyleSheet.create({
  weekdays: { flexDirection: 'row', paddingVertical: spacing.sm },
  // Not `flexBasis`, which a phone ignores inside a scroll view: the weeks would differ in height.
  week: { flexGrow: 1, height: WEEK_HEIGHT, flexDirection: 'row' },
});
