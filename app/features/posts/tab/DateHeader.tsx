import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { FONT_BOLD, normalize, radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ActionSheet, IconButton, Row, Text, Touchable, useColumn, useOverlay, useSpokenOnIOS } from '@/kit';
import { DateTimePicker } from '@/kit/dateTime';
import { calendarMode, viewTitle, type CalendarMode } from '../calendar/dates';
import { useToday } from '../calendar/useToday';

const views: Record<CalendarMode, { title: TextKey; icon: IconName }> = {
  [calendarMode.monthly]: { title: AppStrings.CALENDAR_MONTHLY, icon: 'layoutGrid' },
  [calendarMode.weekly]: { title: AppStrings.CALENDAR_WEEKLY, icon: 'columns3' },
  [calendarMode.daily]: { title: AppStrings.CALENDAR_LIST_VIEW, icon: 'list' },
};

interface Props {
  date: number;
  mode: CalendarMode;
  onDateChange: (date: number) => void;
  /** Moves on by `steps` months or weeks. */
  onTurn: (steps: number) => void;
  onModeSelected: (mode: CalendarMode) => void;
}

/** Names the month or week that is shown, and leads to another one or to another view. */
export function DateHeader({ date, mode, onDateChange, onTurn, onModeSelected }: Props) {
  const time = useTime();
  const today = useToday();
  const { translate } = useTranslation();
  const [isPicking, setIsPicking] = useState(false);
  const modeSheet = useOverlay();
  const isWeek = mode === calendarMode.weekly;
  const isLarge = useColumn().fontScale > 1.1;
  const shown = viewTitle(time, { date: time.wall(date), today }, mode);
  useSpokenOnIOS(shown);

  const pick = (instant: number) => {
    setIsPicking(false);
    onDateChange(instant);
  };

  const chooseMode = (chosen: CalendarMode) => {
    modeSheet.hide();
    onModeSelected(chosen);
  };

  return (
    <View style={styles.header}>
      <Touchable
        aria-label={translate(AppStrings.NOTIFICATIONS_TODAY)}
        feedback="highlight"
        onPress={() => onDateChange(Date.now())}
        style={styles.today}
      >
        <Icon name="calendar" size={26} strokeWidth={1.6} />
        <Text variant="socialNames" color="text" allowFontScaling={false} style={styles.todayNumber}>
          {today.date()}
        </Text>
      </Touchable>
      <View style={styles.middle}>
        <IconButton
          icon="chevronLeft"
          color="textMuted"
          label={translate(isWeek ? AppStrings.CALENDAR_PREVIOUS_WEEK : AppStrings.CALENDAR_PREVIOUS_MONTH)}
          onPress={() => onTurn(-1)}
        />
        <Touchable
          feedback="highlight"
          aria-live="polite"
          aria-haspopup="dialog"
          onPress={() => setIsPicking(true)}
          style={styles.title}
        >
          <Text variant={isWeek || isLarge ? 'h2' : 'heading'} align="center">
            {shown}
          </Text>
        </Touchable>
        <IconButton
          icon="chevronRight"
          color="textMuted"
          label={translate(isWeek ? AppStrings.CALENDAR_NEXT_WEEK : AppStrings.CALENDAR_NEXT_MONTH)}
          onPress={() => onTurn(1)}
        />
      </View>
      <IconButton
        icon={views[mode].icon}
        label={translate(AppStrings.CALENDAR_CALENDAR_VIEW)}
        onPress={() => modeSheet.open()}
      />

      <DateTimePicker
        mode="date"
        date={date}
        isVisible={isPicking}
        onConfirm={pick}
        onCancel={() => setIsPicking(false)}
      />
      <ActionSheet {...modeSheet.props} title={translate(AppStrings.CALENDAR_CALENDAR_VIEW)}>
        {Object.values(calendarMode).map(one => (
          <Row
            key={one}
            inset
            role="radio"
            aria-checked={one === mode}
            chosen={one === mode}
            {...views[one]}
            onPress={() => chooseMode(one)}
          />
        ))}
      </ActionSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.sm },
  today: {
    width: TAP_TARGET,
    height: TAP_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  // Puts the number on the page of the calendar icon.
  todayNumber: { ...FONT_BOLD, position: 'absolute', fontSize: normalize(9), paddingTop: normalize(8) },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // It takes all the room between the arrows, so that they stay under the finger while the name changes.
  title: { flex: 1, minHeight: TAP_TARGET, justifyContent: 'center', borderRadius: radii.md },
});
