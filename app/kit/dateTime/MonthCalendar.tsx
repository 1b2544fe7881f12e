import { useState } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/foundation/icons';
import { weekdaysOf } from '@/foundation/tables/timeUnits';
import { FONT_SEMI_BOLD, normalize, radii, sharedStyles, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { useTime, type Wall } from '@/foundation/time';
import { AppStrings, type TextKey, useTranslation } from '@/i18n';
import { LiveText } from '../base/LiveText';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { IconButton } from '../buttons/IconButton';
import { useColumn } from '../layout/useColumn';
import { clamp, isWithin, type Limits } from './limits';

/** Always six, so that the sheet keeps its height from month to month. */
const weeks = [0, 1, 2, 3, 4, 5];
const DISC = normalize(38);
/** In a lower window, six weeks and a clock fit only if the weeks stand closer together. */
const SMALL_PHONE = normalize(660);
/** A lower window has room for only two or three weeks. */
const SPLIT_SCREEN = normalize(500);

interface Props {
  value: Wall;
  limits: Limits;
  /** Gets the start of the day. */
  onChange: (day: Wall) => void;
}

export function MonthCalendar({ value, limits, onChange }: Props) {
  const { translate } = useTranslation();
  const time = useTime();
  const styles = useStyles();
  // Read only once: a browser's window shrinks when the keyboard opens.
  const [windowHeight] = useState(useColumn().height);
  const [month, setMonth] = useState(() => value.startOf('month'));
  const [today] = useState(() => time.wall());
  const weekdays = weekdaysOf(time);
  const firstWeek = month.startOf('week');
  // In a split screen, weeks that are over would hide those that can still be chosen.
  const firstCell = windowHeight < SPLIT_SCREEN ? clamp(firstWeek, limits).startOf('week') : firstWeek;

  const arrow = (months: number, icon: IconName, name: TextKey) => {
    const target = clamp(month.add(months, 'month'), limits).startOf('month');
    return (
      <IconButton
        icon={icon}
        size={20}
        label={translate(name)}
        disabled={target.isSame(month)}
        onPress={() => setMonth(target)}
      />
    );
  };

  const cell = (place: number) => {
    const day = firstCell.add(place, 'day');
    if (day.month() !== month.month()) return <View key={place} style={styles.cell} />;
    const isOpen = isWithin(day, limits, 'day');
    const isChosen = day.isSame(value, 'day');
    const isToday = day.isSame(today, 'day');
    const name = time.localizeDate(day, 'dddd D MMMM YYYY');
    return (
      <Touchable
        key={place}
        role="radio"
        aria-label={isToday ? `${name}, ${translate(AppStrings.NOTIFICATIONS_TODAY)}` : name}
        aria-checked={isChosen}
        disabled={!isOpen}
        onPress={() => onChange(day)}
        style={[styles.cell, !isOpen && styles.closed]}
      >
        <View style={[styles.disc, isToday && styles.today, isChosen && styles.chosen]}>
          <Text variant="body" color={isChosen ? 'onPrimary' : 'text'} style={(isChosen || isToday) && FONT_SEMI_BOLD}>
            {day.date()}
          </Text>
        </View>
      </Touchable>
    );
  };

  const title = time.localizeDate(month, 'MMMM YYYY');
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        {arrow(-12, 'chevronsLeft', AppStrings.CALENDAR_PREVIOUS_YEAR)}
        {arrow(-1, 'chevronLeft', AppStrings.CALENDAR_PREVIOUS_MONTH)}
        {/* Any larger, a long month takes two lines, and the arrows move from under the finger. */}
        <LiveText variant="h2" align="center" maxFontSizeMultiplier={1.2} style={sharedStyles.fill}>
          {title}
        </LiveText>
        {arrow(1, 'chevronRight', AppStrings.CALENDAR_NEXT_MONTH)}
        {arrow(12, 'chevronsRight', AppStrings.CALENDAR_NEXT_YEAR)}
      </View>
      <View aria-hidden style={sharedStyles.row}>
        {weekdays.map(({ day }) => (
          <Text key={day} variant="tags" color="textMuted" align="center" style={styles.weekday}>
            {translate(day)}
          </Text>
        ))}
      </View>
      <View role="radiogroup" aria-label={title}>
        {weeks.map(week => (
          <View key={week} style={[sharedStyles.row, { height: windowHeight < SMALL_PHONE ? DISC : TAP_TARGET }]}>
            {weekdays.map((_, weekday) => cell(week * 7 + weekday))}
          </View>
        ))}
      </View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  calendar: { paddingHorizontal: spacing.md },
  head: { flexDirection: 'row', alignItems: 'center' },
  weekday: { flex: 1, paddingVertical: spacing.xs },
  cell: { flex: 1, borderRadius: radii.md, alignItems: 'center', justifyContent: 'center' },
  closed: { opacity: 0.3 },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  today: { backgroundColor: colors.primarySoft },
  chosen: { backgroundColor: colors.primary },
}));
