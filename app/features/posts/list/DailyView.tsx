import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/core/hooks';
import { getPostsSelector } from '@/core/selectors';
import type { Post } from '@/foundation/records';
import { useTime } from '@/foundation/time';
import type { PagedListHandle, Paging } from '@/kit/list';
import { daySections, presentPost } from './daySections';
import { PostsList, rowKey } from './PostsList';

const SCROLL_WAIT = 700;
const SCROLL_MARGIN = 10;

const none: Post[] = [];
const usePosts = (): Post[] => useAppSelector(state => getPostsSelector(state).posts ?? none);

/** The posts of a state without dates, page after page. */
export function UndatedView({ paging }: { paging: Paging }) {
  return <PostsList items={usePosts()} paging={paging} />;
}

interface Props {
  date: number;
  paging: Paging;
  /** No state is chosen. Only then does the list scroll to the present. */
  showsAllStates: boolean;
}

/** The posts of a month, day by day. */
export function DailyView({ date, paging, showsAllStates }: Props) {
  const time = useTime();
  const list = useRef<PagedListHandle>(null);
  const posts = usePosts();
  const sections = daySections(time, posts, time.wall(date));

  const scrollToPresent = useEffectEvent(() => {
    const post = time.wall(date).isSame(time.wall(), 'month') && presentPost(time, sections, Date.now());
    if (post) list.current?.scrollToRow(rowKey(post), { margin: SCROLL_MARGIN });
  });

  // Once for each new list: a reload or a change to one post leaves the user where they are.
  const isFilled = paging.loading !== 'first' && paging.failed !== 'first' && sections.length > 0;
  const opensAtPresent = isFilled && showsAllStates;
  useEffect(() => {
    if (!opensAtPresent) return;
    const timer = setTimeout(scrollToPresent, SCROLL_WAIT);
    return () => clearTimeout(timer);
  }, [opensAtPresent]);

  // Scrolls back when the user presses "Today" while this month is shown already.
  const shownDate = useRef(date);
  const followDate = useEffectEvent(() => {
    if (isFilled && date !== shownDate.current && time.wall(date).isSame(time.wall(), 'day')) scrollToPresent();
    shownDate.current = date;
  });
  useEffect(() => followDate(), [date]);

  return <PostsList ref={list} sections={sections} paging={paging} />;
}
