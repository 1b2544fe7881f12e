import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Post, Timeslot } from '@/foundation/records';
import { normalize, spacing } from '@/foundation/theme';
import { dateFormatterOptions, DAY, HOUR, useTime, type Wall } from '@/foundation/time';
import { Text } from '@/kit';
import { CalendarCell, type CellProps } from '../calendar/CalendarCell';
import { CELL_FONT_SCALE } from '../calendar/CalendarPostsView';
import { calendarMode, hourKeys, type Cell } from '../calendar/dates';
import { useCellPress, useOpenFrom, type SheetsRef } from '../calendar/useCellPress';

export const HOUR_COLUMN = normalize(44);
/** The same for all rows, so that nothing moves when the posts come. */
export const HOUR_HEIGHT = normalize(58);

type ByDayAndHour<Entry> = Record<string, Record<string, Entry[]>>;

interface Props {
  days: Wall[];
  posts: ByDayAndHour<Post>;
  timeslots: ByDayAndHour<Timeslot>;
  timeslotVisible: boolean;
  sheets: SheetsRef;
}

/** The hours 00 to 23 of seven days, also in the week of a clock change. */
export function WeeklyHours({ days, posts, timeslots, timeslotVisible, sheets }: Props) {
  const time = useTime();
  const [selected, setSelected] = useState<number>();
  const press = useCellPress(calendarMode.weekly, sheets, setSelected);
  const openFrom = useOpenFrom(calendarMode.weekly);
  const dayKeys = days.map(day => time.dayKey(day));

  // A selection ends with its week.
  if (selected !== undefined && !days.some(day => selected >= day.valueOf() && selected < day.valueOf() + DAY))
    setSelected(undefined);

  return hourKeys.map((hourKey, hour) => (
    <View key={hourKey} style={styles.row}>
      <HourLabel text={time.format(days[0]?.hour(hour), dateFormatterOptions.timeFormat)} />
      {days.map((day, column) => (
        <WeeklyTimeslot
          key={column}
          day={day}
          hour={hour}
          posts={posts[dayKeys[column] ?? '']?.[hourKey]}
          timeslots={timeslots[dayKeys[column] ?? '']?.[hourKey]}
          isSelected={day.valueOf() + hour * HOUR === selected}
          isOpen={day.valueOf() + hour * HOUR >= openFrom}
          timeslotVisible={timeslotVisible}
          onPress={press}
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
