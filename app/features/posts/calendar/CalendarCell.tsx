import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Text, Touchable } from '@/kit';
import { CalendarPostsView, CELL_FONT_SCALE } from './CalendarPostsView';
import { cellName, postCount } from './cellName';
import type { CalendarMode, Cell } from './dates';

export interface CellProps {
  isSelected: boolean;
  timeslotVisible: boolean;
  onPress: (cell: Cell, isSelected: boolean) => void;
}

interface Props extends CellProps {
  cell: Cell;
  mode: CalendarMode;
  isShaded?: boolean;
  /** Above the content: the number of the day. */
  children?: ReactNode;
}

/** A day of the month or an hour of the week. */
export function CalendarCell({ cell, mode, isSelected, timeslotVisible, isShaded, onPress, children }: Props) {
  const styles = useStyles();
  const time = useTime();
  const { translate } = useTranslation();
  const { posts } = cell;
  const hasMark = timeslotVisible && !posts && cell.timeslots !== undefined;
  const invitation = isSelected && translate(AppStrings.CALENDAR_CREATE_POST);
  const label = [
    cellName(time, cell.fullDate, mode),
    posts && postCount(translate, posts.length).join(' '),
    hasMark && translate(AppStrings.APP_SUGGESTED_TIME),
    invitation,
  ];

  return (
    <Touchable
      aria-label={label.filter(Boolean).join(', ')}
      feedback="highlight"
      onPress={() => onPress(cell, isSelected)}
      style={[styles.cell, isShaded && styles.shaded]}
    >
      {isSelected && <View style={styles.selection} />}
      {children}
      {(isSelected || posts || hasMark) && (
        <View style={styles.content}>
          {isSelected ? (
            <>
              <Icon name="plus" size={18} color="onPrimary" strokeWidth={2.6} />
              <Text
                variant="socialNames"
                color="onPrimary"
                align="center"
                maxFontSizeMultiplier={CELL_FONT_SCALE}
                style={styles.invitation}
              >
                {invitation}
              </Text>
            </>
          ) : posts ? (
            <CalendarPostsView posts={posts} />
          ) : (
            <Icon name="clock" size={18} color="primary" />
          )}
        </View>
      )}
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  cell: {
    flex: 1,
    alignItems: 'center',
    paddingTop: spacing.xs,
    overflow: 'hidden',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
  shaded: { backgroundColor: colors.disabledCalendar },
  selection: { position: 'absolute', inset: 1, borderRadius: radii.md, backgroundColor: colors.primary },
  content: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  invitation: { fontSize: normalize(9), lineHeight: normalize(11), paddingHorizontal: 1 },
}));
