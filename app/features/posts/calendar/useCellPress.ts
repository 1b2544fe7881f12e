import type { RefObject } from 'react';
import { useAppSelector } from '@/core/hooks';
import { useTime } from '@/foundation/time';
import type { CalendarSheetsHandle } from '../sheets/CalendarSheets';
import { calendarMode, isPast, startOfPresent, type CalendarMode, type Cell } from './dates';

/**
 * The wall-clock time from which an empty cell can be pressed: nobody posts into the past, and some users can't post at
 * all. It is one number, so that no cell has to know what time it is.
 */
export function useOpenFrom(mode: CalendarMode) {
  const time = useTime();
  const mayPost = useAppSelector(state => state.users.userProfile?.post_actions);
  return mayPost ? startOfPresent(time.wall(), mode).valueOf() : Infinity;
}

export type SheetsRef = RefObject<CalendarSheetsHandle | null>;

/**
 * A cell with posts opens its menu. An empty one is selected first, and starts a post at the second tap. The handler
 * doesn't depend on the selection, so a tap redraws only the cells that lose or gain it.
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
