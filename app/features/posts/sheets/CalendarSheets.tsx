import type { Action } from '@reduxjs/toolkit';
import { useImperativeHandle, type Ref } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { openComposer } from '@/features/composer';
import { newPostCreateFromCalendar, newPostSetText, newPostUpdateLastScheduledDate } from '@/features/composer-state';
import type { Holiday, IsoDateTime, Post } from '@/foundation/records';
import { useTime } from '@/foundation/time';
import { ActionItem, ActionSheet, useOverlay } from '@/kit';
import { cellName, dayName } from '../calendar/cellName';
import { calendarMode, isPast, textFromHoliday, type CalendarMode, type Cell, type WeekDay } from '../calendar/dates';
import { CalendarActionTypeSelection, CalendarTimeslotSuggestionsSelection } from './choices';
import { openedWith, PostsSheet, type OpenedPosts } from './PostsSheet';

export interface CalendarSheetsHandle {
  openMenu: (cell: Cell) => void;
  startPost: (cell: Cell) => void;
  openHolidays: (day: WeekDay) => void;
}

interface Props {
  mode: CalendarMode;
  posts: Post[];
  predictions: Post[];
  ref: Ref<CalendarSheetsHandle>;
}

/** The ways from a cell to its posts and into the composer. Their state is here, so that they never redraw the grid. */
export function CalendarSheets({ mode, posts, predictions, ref }: Props) {
  const dispatch = useAppDispatch();
  const time = useTime();
  const mayPost = useAppSelector(state => Boolean(state.users.userProfile?.post_actions));
  const menu = useOverlay<Cell & { canCreatePost: boolean }>();
  const suggestions = useOverlay<Cell>();
  const holidays = useOverlay<WeekDay>();
  const postsSheet = useOverlay<OpenedPosts>();
  const nameOf = (cell: Cell | undefined) => (cell ? cellName(time, cell.fullDate, mode) : '');

  const compose = (date: IsoDateTime, ...fill: Action[]) => {
    suggestions.hide();
    void dispatch(openComposer(...fill, newPostCreateFromCalendar(), newPostUpdateLastScheduledDate(date)));
  };

  const startPost = (cell: Cell) =>
    cell.timeslots ? suggestions.open(cell) : compose(time.isoWithOffset(cell.fullDate));

  const viewPosts = async (cell: Cell) => {
    const opened = openedWith(nameOf(cell), cell.posts ?? []);
    await menu.close();
    postsSheet.open(opened);
  };

  const createPost = async (cell: Cell) => {
    await menu.close();
    startPost(cell);
  };

  const celebrate = async (holiday: Holiday, { date }: WeekDay) => {
    await holidays.close();
    if (mayPost) compose(time.isoWithOffset(date), newPostSetText(textFromHoliday(holiday)));
  };

  useImperativeHandle(ref, () => ({
    openMenu: cell => menu.open({ ...cell, canCreatePost: mayPost && !isPast(cell.fullDate, time.wall(), mode) }),
    startPost,
    openHolidays: holidays.open,
  }));

  const [cell, suggested, day] = [menu.value, suggestions.value, holidays.value];
  return (
    <>
      <ActionSheet {...menu.props} title={nameOf(cell)}>
        {cell && (
          <CalendarActionTypeSelection
            count={cell.posts?.length ?? 0}
            onViewPosts={() => viewPosts(cell)}
            onCreatePost={cell.canCreatePost ? () => createPost(cell) : undefined}
          />
        )}
      </ActionSheet>
      <ActionSheet {...suggestions.props} title={nameOf(suggested)}>
        {suggested && <CalendarTimeslotSuggestionsSelection cell={suggested} onTimeslotSelected={compose} />}
      </ActionSheet>
      <ActionSheet {...holidays.props} title={day ? dayName(time, day.date) : ''}>
        {day?.holidays.map((holiday, index) => (
          <ActionItem
            key={index}
            icon="partyPopper"
            directTranslation
            title={holiday.name}
            onPress={() => celebrate(holiday, day)}
          />
        ))}
      </ActionSheet>
      {postsSheet.value && (
        <PostsSheet
          {...postsSheet.props}
          opened={postsSheet.value}
          posts={posts}
          predictions={predictions}
          closesWhenEmpty={mode === calendarMode.monthly}
        />
      )}
    </>
  );
}
