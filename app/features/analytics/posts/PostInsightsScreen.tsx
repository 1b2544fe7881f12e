import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { EmptyPlaceholder } from '@/kit';
import { usePaging } from '@/kit/list';
import { getPostInsightsData } from '../actions/posts';
import { metricKeysOf } from '../figures/metrics';
import { selectedOf } from '../filters/choices';
import { generateSortByFilters } from '../filters/initialFilters';
import { AnalyticsActionHeader } from '../header/AnalyticsActionHeader';
import { isAnswered } from '../lists/CardList';
import { SearchAndSort } from '../lists/SearchAndSort';
import { useListChoice } from '../lists/useListChoice';
import { hasPostInsights } from '../tab/insights';
import { NoResultsPlaceholder } from '../tab/NoResultsPlaceholder';
import { type TabProps, useQuestion } from '../tab/useQuestion';
import { AnalysedPosts } from './AnalysedPosts';

export function PostInsightsScreen(tab: TabProps) {
  const dispatch = useAppDispatch();
  const question = useQuestion(tab);
  const choice = useListChoice();
  const held = useAppSelector(state => state.analytics.postInsights);
  const postType = selectedOf(tab.filters.postType)?.state;

  const paging = usePaging({
    query: [question.key, choice.key, postType],
    load: page => dispatch(getPostInsightsData({ ...question.ask(), ...choice.asked, postType, page })),
    count: held?.posts.length,
    total: held?.total,
  });

  if (!hasPostInsights(question.account)) return <NoResultsPlaceholder />;
  const count = isAnswered(paging) ? held?.total : undefined;
  const sortByFilters = generateSortByFilters('postInsights', metricKeysOf(held?.posts[0]));

  return (
    <AnalysedPosts
      posts={held?.posts}
      paging={paging}
      header={<AnalyticsActionHeader {...tab} tab="post-insights" count={count} order={choice.asked} />}
      action={<SearchAndSort choice={choice} sortByFilters={sortByFilters} />}
      empty={
        <EmptyPlaceholder
          tooltip={AppStrings.ANALYTICS_SOME_METRICS_CAN_ONLY_BE_GATHERED}
          description={AppStrings.ANALYTICS_NO_POST_INSIGHTS}
        />
      }
    />
  );
}
