import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { openComposer } from '@/features/composer';
import { newPostCreateFromCalendar, newPostUpdateLastScheduledDate } from '@/features/composer-state';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { dateFormat, dateFormatterOptions, useTime, type Wall } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, Text } from '@/kit';
import { AnalyticsChartHeader } from '../charts/AnalyticsChartHeader';
import { largestOf, shareOf } from '../charts/scales';
import { ChartBox } from './ChartBox';
import { hoursFrom, nextSlot, type Weekday, weekdaysOf } from './week';

interface Hour {
  hour: number;
  wall: Wall;
}

/** The heat map of the week's hours. */
export function BestTimeToPost({ data }: { data: Record<string, number[]> }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const time = useTime();
  const startDayAt = useAppSelector(state => state.users.userProfile?.settings.start_day_at);
  const mayPost = useAppSelector(state => state.users.userProfile?.post_actions);

  const weekdays = weekdaysOf(data, time.weekStartsOnMonday, translate);
  const maximum = largestOf(weekdays.flatMap(({ scores }) => scores ?? []));
  const midnight = time.wall().startOf('day');
  const hours = hoursFrom(startDayAt).map(hour => ({ hour, wall: midnight.hour(hour) }));

  const create = (weekday: Weekday, hour: number) => {
    const date = time.isoWithOffset(nextSlot(time.wall(), weekday.number, hour));
    return dispatch(openComposer(newPostCreateFromCalendar(), newPostUpdateLastScheduledDate(date)));
  };

  return (
    <Card>
      <AnalyticsChartHeader
        title={AppStrings.ANALYTICS_BEST_TIMES_TO_POST}
        description={AppStrings.ANALYTICS_BEST_TIMES_TO_POST_DESCRIPTION}
      />
      <View style={sharedStyles.row}>
        <HourLine hours={hours} />
        {weekdays.map(weekday => (
          <ChartLine
            key={weekday.number}
            weekday={weekday}
            hours={hours}
            maximum={maximum}
            onCreate={mayPost ? create : undefined}
          />
        ))}
      </View>
    </Card>
  );
}

function HourLine({ hours }: { hours: readonly Hour[] }) {
  const time = useTime();
  const pattern = time.isMilitary ? dateFormat.timeFormat : dateFormat.onlyHourFormatMilitary;
  return (
    <View aria-hidden style={styles.hours}>
      {hours.map(({ hour, wall }) => (
        <View key={hour} style={styles.hour}>
          <Text variant="info" color="textMuted" allowFontScaling={false}>
            {time.localizeDate(wall, pattern)}
          </Text>
        </View>
      ))}
    </View>
  );
}

interface LineProps {
  weekday: Weekday;
  hours: readonly Hour[];
  maximum: number;
  onCreate?: (weekday: Weekday, hour: number) => Promise<void>;
}

function ChartLine({ weekday, hours, maximum, onCreate }: LineProps) {
  const time = useTime();
  const { name, scores } = weekday;
  if (!scores) return <View style={sharedStyles.fill} />;

  return (
    <View style={sharedStyles.fill}>
      <Text aria-hidden variant="badge" color="textMuted" align="center" allowFontScaling={false} style={styles.day}>
        {name.slice(0, 3)}
      </Text>
      {hours.map(({ hour, wall }) => (
        <ChartBox
          key={hour}
          share={shareOf(scores[hour], maximum)}
          weekday={name}
          clock={time.format(wall, dateFormatterOptions.timeFormat)}
          onCreate={onCreate && (() => onCreate(weekday, hour))}
        />
      ))}
    </View>
  );
}

const HEAD = spacing.xl;

const styles = StyleSheet.create({
  hours: { width: normalize(44), paddingTop: HEAD },
  hour: { flex: 1, justifyContent: 'center' },
  day: { height: HEAD },
});
