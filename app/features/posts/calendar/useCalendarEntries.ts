import { useAppSelector, type RootState } from '@/core/hooks';
import type { Post, Timeslot } from '@/foundation/records';
import type { Paging } from '@/kit/list';
import type { GridProps } from './CalendarGrid';

/** What the tab hands to month and week. */
export interface CalendarProps extends GridProps {
  /** An instant within what is shown. */
  date: number;
  /** The slice's predictions are those of the shown range and filter. */
  hasPredictions: boolean;
  timeslotVisible: boolean;
}

const none: never[] = [];

function timeslotsOfSelected({ posts: { selectedAccounts }, timeslots: { timeslots } }: RootState): Timeslot[] {
  const [account] = selectedAccounts;
  const slots = selectedAccounts.length === 1 && account && timeslots?.[account.id];
  return Array.isArray(slots) ? slots : none;
}

/**
 * What stands in the cells. Until the shown range has been answered the slice holds another one, which stays out.
 * The posts come without their accounts, which no cell shows.
 */
export function useCalendarEntries({ loading, failed }: Paging, hasPredictions: boolean) {
  const isAnswered = loading !== 'first' && failed !== 'first';
  const posts: Post[] = useAppSelector(state => (isAnswered && state.posts.posts?.posts) || none);
  const predictions: Post[] = useAppSelector(
    state => (isAnswered && hasPredictions && state.posts.predictions?.posts) || none,
  );
  const timeslots = useAppSelector(timeslotsOfSelected);
  return { posts, predictions, timeslots };
}
