import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Post, Timeslot } from '@/foundation/records';
import { normalize, spacing } from '@/foundation/theme';
import { dateFormatterOptions, HOUR, useTime, type Wall } from '@/foundation/time';
import { Text } from '@/kit';
import { CalendarCell, type CellProps } from '../calendar/CalendarCell';
import { CELL_FONT_SCALE } from '../calendar/CalendarPostsView';
import { calendarMode, hourKeys, type Cell } from '../calendar/dates';

export const HOUR_COLUMN = normalize(44);
/** The same for all rows, so that nothing moves when the posts come. */
export const HOUR_HEIGHT = normalize(58);

type ByDayAndHour<Entry> = Record<string, Record<string, Entry[]>>;

interface Props extends Omit<CellProps, 'isSelected'> {
  firstDay: Wall;
  posts: ByDayAndHour<Post>;
  timeslots: ByDayAndHour<Timeslot>;
  /** The wall clock of the selected slot. */
  selected: number | undefined;
}

/** The hours 00 to 23 of seven days, also in the week of a clock change. */
export function WeeklyHours({ firstDay, posts, timeslots, selected, ...shared }: Props) {
  const time = useTime();
  const days = Array.from({ length: 7 }, (_, index) => {
    const day = firstDay.add(index, 'day');
    return { day, key: time.dayKey(day) };
  });

  return hourKeys.map((hourKey, hour) => (
    <View key={hourKey} style={styles.row}>
      <HourLabel text={time.format(firstDay.hour(hour), dateFormatterOptions.timeFormat)} />
      {days.map(({ day, key }, column) => (
        <WeeklyTimeslot
          key={column}
          day={day}
          hour={hour}
          posts={posts[key]?.[hourKey]}
          timeslots={timeslots[key]?.[hourKey]}
          isSelected={day.valueOf() + hour * HOUR === selected}
          {...shared}
        />
      ))}
    </View>
  ));
}

function HourLabel({ text }: { text: string }) {
  return (
    <Text aria-hidden variant="socialNames" align="center" maxFontSizeMultiplier={CELL_FONT_SCALE} style={styles.hour}>
      {text.replace(' ', '\n')}
    </Text>
  );
}

type SlotProps = CellProps & Omit<Cell, 'fullDate'> & { day: Wall; hour: number };

const WeeklyTimeslot = memo(function WeeklyTimeslot({ day, hour, posts, timeslots, ...cellProps }: SlotProps) {
  return (
    <CalendarCell cell={{ fullDate: day.hour(hour), posts, timeslots }} mode={calendarMode.weekly} {...cellProps} />
  );
});

const styles = StyleSheet.create({
  row: { height: HOUR_HEIGHT, flexDirection: 'row' },
  hour: { width: HOUR_COLUMN, paddingTop: spacing.xs },
});
