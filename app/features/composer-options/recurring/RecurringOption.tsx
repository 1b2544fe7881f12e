import { StyleSheet, View } from 'react-native';
import { wholeNumberUpTo } from '@/foundation/rules/amounts';
import { recurringTimeUnits, weekdaysOf } from '@/foundation/tables/timeUnits';
import { sharedStyles, spacing } from '@/foundation/theme';
import { dateFormatterOptions, timeFormat, useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { AmountField } from '@/kit';
import { DateField } from '@/kit/dateTime';
import { ChoiceTile } from '../fields/ChoiceTile';
import { layout } from '../fields/layout';
import { HIGHEST_RATE, latestDate, withDayToggled, withStartDay, type Recurrence } from './recurrence';

const repeats = (['daily', 'weekly', 'monthly', 'yearly'] as const).map(key => ({
  key,
  name: recurringTimeUnits[key],
}));

interface Props {
  recurring: Recurrence;
  onRecurringOptionsChange: (recurring: Recurrence) => void;
}

export function RecurringOption({ recurring: rule, onRecurringOptionsChange: setRule }: Props) {
  const { translate } = useTranslation();
  const time = useTime();
  const weekdays = weekdaysOf(time);

  return (
    <>
      <AmountField
        title={AppStrings.NEW_POST_REPEAT_EVERY}
        amount={rule.repeat_rate}
        filter={wholeNumberUpTo(HIGHEST_RATE)}
        onAmountChange={rate => setRule({ ...rule, repeat_rate: rate === '' ? '' : Number(rate) })}
        units={repeats}
        unit={rule.repeat}
        onUnitChange={repeat => setRule({ ...rule, repeat })}
      />
      {rule.repeat === 'weekly' && (
        <View style={styles.weekdays}>
          {weekdays.map(({ day, index }) => (
            <ChoiceTile
              key={index}
              role="checkbox"
              text={translate(day)}
              isChosen={rule.days_of_week.includes(index)}
              onPress={() => setRule(withDayToggled(rule, index))}
            />
          ))}
        </View>
      )}
      <View style={layout.line}>
        <DateField
          showsTitle
          title={AppStrings.NEW_POST_START_DATE}
          value={rule.start_date}
          // The whole of today: the start also gives all runs their time of day, which may have passed for today.
          boundsAt={now => ({
            minimumDate: time.instant(time.wall(now).startOf('day')),
            maximumDate: latestDate(rule, time, now),
          })}
          onChange={start => setRule(withStartDay(rule, start, time))}
          style={sharedStyles.fill}
        />
        <DateField
          showsTitle
          title={AppStrings.NEW_POST_END_DATE}
          value={rule.end_date}
          boundsAt={now => ({ minimumDate: rule.start_date, maximumDate: latestDate(rule, time, now) })}
          onChange={end_date => setRule({ ...rule, end_date })}
          style={sharedStyles.fill}
        />
      </View>
      <DateField
        showsTitle
        title={AppStrings.NEW_POST_TIME}
        mode="time"
        pattern={timeFormat(dateFormatterOptions.timeFormat, time.isMilitary)}
        value={rule.start_date}
        onChange={start_date => setRule({ ...rule, start_date })}
      />
    </>
  );
}

const styles = StyleSheet.create({ weekdays: { flexDirection: 'row', gap: spacing.xs } });
