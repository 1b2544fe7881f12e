import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, spacing } from '@/foundation/theme';
import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Text, Touchable } from '@/kit';
import { dayName } from '../calendar/cellName';
import type { WeekDay } from '../calendar/dates';
import { DayNumber } from '../calendar/DayNumber';
import { useToday } from '../calendar/useToday';
import { HOUR_COLUMN } from './WeeklyHours';

/** The heads of the seven columns. Only a day with holidays takes a press. */
export function WeeklyWeekDays({ days, onDayPress }: { days: WeekDay[]; onDayPress: (day: WeekDay) => void }) {
  const time = useTime();
  const today = useToday();
  const { translate } = useTranslation();

  return (
    <View style={styles.row}>
      {days.map(day => {
        const isToday = day.date.isSame(today);
        const label = [
          dayName(time, day.date),
          ...(isToday ? [translate(AppStrings.NOTIFICATIONS_TODAY)] : []),
          ...day.holidays.map(({ name }) => name),
        ].join(', ');
        const face = (
          <>
            <Text variant="badge" color="textMuted">
              {translate(day.weekDay)}
            </Text>
            <DayNumber number={day.date.date()} isToday={isToday} isFaint={day.date.isBefore(today)} />
          </>
        );
        return day.holidays.length > 0 ? (
          <Touchable
            key={day.weekDay}
            aria-label={label}
            feedback="highlight"
            onPress={() => onDayPress(day)}
            style={styles.day}
          >
            {face}
            <Icon name="partyPopper" size={12} color="link" strokeWidth={2.2} style={styles.mark} />
          </Touchable>
        ) : (
          <View key={day.weekDay} accessible role="group" aria-label={label} style={styles.day}>
            {face}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: HOUR_COLUMN },
  // The mark has its room on every day, so that nothing moves when the holidays come.
  day: { flex: 1, alignItems: 'center', paddingTop: spacing.xs, paddingBottom: normalize(16), borderRadius: radii.md },
  mark: { position: 'absolute', bottom: normalize(3) },
});
