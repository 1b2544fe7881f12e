import { useAppSelector, type RootState } from '@/core/hooks';
import type { Post, PostsPage, Timeslot } from '@/foundation/records';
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

/** Always the same empty list: a new one would have all posts sorted into their cells again. */
const entriesOf = (page: PostsPage | false | undefined): Post[] => (page && page.posts.length > 0 ? page.posts : none);

function timeslotsOfSelected({ posts: { selectedAccounts }, timeslots: { timeslots } }: RootState): Timeslot[] {
  const [account] = selectedAccounts;
  const slots = selectedAccounts.length === 1 && account && timeslots?.[account.id];
  return Array.isArray(slots) ? slots : none;
}

/**
 * What the cells show. Until the shown range has been answered, the slice holds the entries of another one: they stay
 * out. The posts come without their accounts, which no cell shows.
 */
export function useCalendarEntries({ loading, failed }: Paging, hasPredictions: boolean) {
  const isAnswered = loading !== 'first' && failed !== 'first';
  const posts = useAppSelector(state => entriesOf(isAnswered && state.posts.posts));
  const predictions = useAppSelector(state => entriesOf(isAnswered && hasPredictions && state.posts.predictions));
  const timeslots = useAppSelector(timeslotsOfSelected);
  return { posts, predictions, timeslots };
}
