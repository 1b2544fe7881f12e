import type { RefObject } from 'react';
import { useAppSelector } from '@/core/hooks';
import { useTime } from '@/foundation/time';
import type { CalendarSheetsHandle } from '../sheets/CalendarSheets';
import { calendarMode, isPast, type CalendarMode, type Cell } from './dates';

export type SheetsRef = RefObject<CalendarSheetsHandle | null>;

/**
 * A cell with posts opens its menu. An empty one is selected first, and starts a post at the second tap.
 * The handler doesn't depend on the selection, so a tap draws no cells anew but the old and the new one.
 */
export function useCellPress(mode: CalendarMode, sheets: SheetsRef, select: (wallClock: number | undefined) => void) {
  const time = useTime();
  const mayPost = useAppSelector(state => state.users.userProfile?.post_actions);

  return (cell: Cell, isSelected: boolean) => {
    if (isSelected) {
      if (mode === calendarMode.monthly) select(undefined);
      sheets.current?.startPost(cell);
    } else if (cell.posts) {
      select(undefined);
      sheets.current?.openMenu(cell);
    } else if (mayPost && !isPast(cell.fullDate, time.wall(), mode)) {
      select(cell.fullDate.valueOf());
    }
  };
}
