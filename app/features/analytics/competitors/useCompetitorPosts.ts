import { useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Id } from '@/foundation/records';
import { usePaging } from '@/kit/list';
import { getCompetitors } from '../actions/competitors';
import { getPostInsightsDataForCompetitors } from '../actions/posts';
import { useListChoice } from '../lists/useListChoice';
import type { Period } from '../routes';

/** The posts of one competitor, or of all who are compared with the analysed account. */
export function useCompetitorPosts({ startDate, endDate }: Period, competitorId?: Id) {
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(state => state.analytics.selectedAccount?.id);
  const held = useAppSelector(state => state.analytics.competitorPostInsights);
  const choice = useListChoice();
  const preparedChoice = useRef<string>(undefined);

  const paging = usePaging({
    query: [accountId, startDate, endDate, competitorId, choice.key],
    count: held?.posts.length,
    total: held?.total,
    async load(page, isWanted) {
      // In the list of all competitors' posts, each names its competitor only by id.
      if (competitorId === undefined && preparedChoice.current !== choice.key) {
        await dispatch(getCompetitors(accountId));
        if (!isWanted()) return undefined;
        preparedChoice.current = choice.key;
      }
      const question = { accountId, startDate, endDate, ...choice.asked, page };
      return dispatch(getPostInsightsDataForCompetitors(question, competitorId));
    },
  });

  return { posts: held?.posts, paging, choice };
}
