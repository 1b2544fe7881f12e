import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { noStop, Text, Touchable } from '@/kit';
import { CalendarPostsView } from './CalendarPostsView';
import { cellName, postCount } from './cellName';
import { calendarMode, type CalendarMode, type Cell } from './dates';

export interface CellProps {
  isSelected: boolean;
  /** The cell can be pressed even when it is empty. */
  isOpen: boolean;
  timeslotVisible: boolean;
  onPress: (cell: Cell, isSelected: boolean) => void;
}

interface Props extends CellProps {
  cell: Cell;
  mode: CalendarMode;
  isShaded?: boolean;
  isToday?: boolean;
  /** Above the content: the number of the day. */
  children?: ReactNode;
}

/** A day of the month or an hour of the week. */
export function CalendarCell(props: Props) {
  const { cell, mode, isSelected, isOpen, timeslotVisible, isShaded, isToday, onPress, children } = props;
  const styles = useStyles();
  const time = useTime();
  const { translate } = useTranslation();
  const { posts } = cell;
  const hasMark = timeslotVisible && !posts && cell.timeslots !== undefined;
  const isIdle = !posts && !isOpen;
  const invitation = isSelected && translate(AppStrings.CALENDAR_CREATE_POST);
  const label = [
    cellName(time, cell.fullDate, mode),
    isToday && translate(AppStrings.NOTIFICATIONS_TODAY),
    posts && postCount(translate, posts.length).join(' '),
    hasMark && translate(AppStrings.CALENDAR_SUGGESTED_TIME),
    invitation,
  ];

  return (
    <Touchable
      aria-label={label.filter(Boolean).join(', ')}
      disabled={isIdle}
      // Screen readers skip idle hours, as a week has 168. They don't skip idle days, whose date is named only here.
      {...(isIdle && mode === calendarMode.weekly && noStop)}
      feedback="highlight"
      onPress={() => onPress(cell, isSelected)}
      style={[styles.cell, mode === calendarMode.weekly && styles.column, isShaded && styles.shaded]}
    >
      {(isSelected || isToday) && <View style={[styles.plate, isSelected && styles.selection]} />}
      {children}
      {(isSelected || posts || hasMark) && (
        <View style={styles.content}>
          {invitation ? (
            <Invitation text={invitation} />
          ) : posts ? (
            <CalendarPostsView posts={posts} />
          ) : (
            <Icon name="clock" size={16} color="link" strokeWidth={1.6} style={styles.mark} />
          )}
        </View>
      )}
    </Touchable>
  );
}

/** Some languages have a word here that is wider than a cell. */
function Invitation({ text }: { text: string }) {
  const hasLongWord = /\S{10}/.test(text);
  const size = { fontSize: normalize(hasLongWord ? 7.5 : 9), lineHeight: normalize(hasLongWord ? 9 : 11) };
  return (
    <>
      <Icon name="plus" size={18} color="onPrimary" strokeWidth={2.6} />
      <Text variant="socialNames" color="onPrimary" align="center" allowFontScaling={false} style={size}>
        {text.replace(' ', '\n')}
      </Text>
    </>
  );
}

const useStyles = themedStyles(colors => ({
  cell: {
    flex: 1,
    alignItems: 'center',
    paddingTop: spacing.xs,
    overflow: 'hidden',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
  column: { borderLeftWidth: StyleSheet.hairlineWidth },
  shaded: { backgroundColor: colors.disabledCalendar },
  plate: { position: 'absolute', inset: 1, borderRadius: radii.md, backgroundColor: colors.primarySoft },
  selection: { backgroundColor: colors.primary },
  content: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  mark: { opacity: 0.6 },
}));
