import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { IsoDateTime, Timeslot } from '@/foundation/records';
import { sharedStyles, spacing, useTheme } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ActionItem, Badge, Chip, type ActionItemProps, type PressHandler } from '@/kit';
import type { Cell } from '../calendar/dates';
import { TypeIcon } from '../card/TypeIcon';

/** The row that leads into the composer. */
function AccentItem({ title, icon = 'plus', onPress }: Pick<ActionItemProps, 'icon' | 'onPress'> & { title: TextKey }) {
  const colors = useTheme();
  return (
    <ActionItem
      title={title}
      iconComponent={<Icon name={icon} size={22} color="link" />}
      textStyle={sharedStyles.color(colors.link)}
      onPress={onPress}
    />
  );
}

interface MenuProps {
  count: number;
  onViewPosts: PressHandler;
  /** Missing where no post may be started. */
  onCreatePost?: PressHandler;
}

export function CalendarActionTypeSelection({ count, onViewPosts, onCreatePost }: MenuProps) {
  const { translate } = useTranslation();
  return (
    <>
      <ActionItem
        icon="eye"
        directTranslation
        title={translate(AppStrings.CALENDAR_VIEW_POST, { count })}
        onPress={onViewPosts}
      />
      {onCreatePost && <AccentItem title={AppStrings.CALENDAR_CREATE_POST} onPress={onCreatePost} />}
    </>
  );
}

interface SuggestionsProps {
  cell: Cell;
  onTimeslotSelected: (date: IsoDateTime) => void;
}

export function CalendarTimeslotSuggestionsSelection({ cell, onTimeslotSelected }: SuggestionsProps) {
  const time = useTime();
  return (
    <>
      <AccentItem
        icon="calendarClock"
        title={AppStrings.CALENDAR_MANUAL_SCHEDULE}
        onPress={() => onTimeslotSelected(time.isoWithOffset(cell.fullDate))}
      />
      {cell.timeslots?.map((timeslot, index) => (
        <ActionItem
          key={index}
          icon="clock"
          directTranslation
          title={time.localizeDate(timeslot.time, dateFormat.timeFormat)}
          rightIconComponent={<TimeslotMarks timeslot={timeslot} />}
          onPress={() => onTimeslotSelected(timeslot.time)}
        />
      ))}
    </>
  );
}

function TimeslotMarks({ timeslot: { best_time, label, color, type } }: { timeslot: Timeslot }) {
  return (
    <View style={styles.marks}>
      {best_time ? <Badge tone="accent" icon="zap" text={AppStrings.POSTS_BEST_TIME} /> : null}
      {!best_time && label ? (
        <Chip text={label} backgroundColor={color} textColor="labelTextColor" style={styles.label} />
      ) : null}
      <TypeIcon type={type} size={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  marks: { maxWidth: '62%', flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  label: { flexShrink: 1 },
});
