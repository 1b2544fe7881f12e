import { useEffect, useEffectEvent } from 'react';
import { isNarrowed, postsListUpdated } from '@/core/actions/posts';
import { toggleFlagForDeleteScheduledPosts } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { toggleEditedSuccess } from '@/features/composer-state';
import type { PostFilters } from '@/foundation/tables/postFilters';
import { useTime } from '@/foundation/time';
import { generateStarAndEndDate } from '../calendar/dates';
import { useToday } from '../calendar/useToday';
import { isUndated, labelsFor, LOAD_WAIT, type Question } from './question';
import { useAnswer } from './useAnswer';
import type { ModeChoice } from './useCalendarMode';

interface Shown {
  filter: PostFilters;
  date: number;
  searchText: string;
  /** Nothing is loaded without it. */
  choice: ModeChoice | undefined;
}

/** Tells when the tab loads its posts. Another workspace needs no rule, since it gets a fresh tab. */
export function usePostsLoad({ filter, date, searchText, choice }: Shown) {
  const dispatch = useAppDispatch();
  const time = useTime();
  const isSignedIn = useAppSelector(state => state.auth.isSignedIn);
  const selectedAccounts = useAppSelector(state => state.posts.selectedAccounts);
  const selectedLabels = useAppSelector(state => state.posts.selectedLabels);
  const submittedStates = useAppSelector(state => state.newPost.needToUpdatePostListForState);
  const editedSuccessfully = useAppSelector(state => state.newPost.editedSuccessfully);
  const deletedAllScheduledPosts = useAppSelector(state => state.socialAccountSettings.deletedAllScheduledPosts);

  const { state } = filter.state;
  const mode = choice?.mode;
  const days = mode === undefined || isUndated(state) ? undefined : generateStarAndEndDate(time.wall(date), mode);
  const question: Question | undefined =
    isSignedIn && choice
      ? {
          state,
          postType: filter.postType.key,
          memberId: filter.member_id.key,
          accountIds: selectedAccounts.map(({ id }) => id),
          labelIds: selectedLabels,
          query: searchText,
          range: days && { from: days.startDate, to: days.endDate },
        }
      : undefined;

  const { renew, ...answer } = useAnswer(question);
  const { reload } = answer.paging;

  const reloadByThen = useEffectEvent(reload);
  useEffect(() => {
    const timer = setTimeout(() => void reloadByThen(), LOAD_WAIT);
    return () => clearTimeout(timer);
  }, [filter, selectedAccounts, date, time, mode, searchText]);

  useOnNew(selectedAccounts, reload);
  useOnNew(selectedLabels, reload);
  useOnNew(choice?.loadsAtOnce && choice, reload);
  useOnNew(deletedAllScheduledPosts, () => {
    void reload();
    dispatch(toggleFlagForDeleteScheduledPosts());
  });

  // On a new day, the posts that were due the day before have gone out.
  useOnNew(useToday().valueOf(), renew);
  // Only the service knows which filters a new or changed post passes.
  useOnNew(submittedStates, () => {
    void renew();
    dispatch(postsListUpdated(null));
  });
  useOnNew(editedSuccessfully, () => {
    if (question) void (question.state || isNarrowed(question) ? renew() : dispatch(labelsFor(question)));
    dispatch(toggleEditedSuccess(false));
  });

  return answer;
}

/** Calls `follow` at first and whenever `value` has changed, but not for an empty value. */
function useOnNew(value: unknown, follow: () => void) {
  const followNow = useEffectEvent(follow);
  useEffect(() => {
    if (value) followNow();
  }, [value]);
}
