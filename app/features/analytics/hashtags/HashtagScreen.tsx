import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded } from '@/core/request';
import type { HashtagInsight } from '@/foundation/records';
import { AppStrings } from '@/i18n';
import { EmptyPlaceholder, navigate } from '@/kit';
import { usePages } from '@/kit/list';
import { getHashtagInsightsData } from '../actions/hashtags';
import { figuresOf } from '../figures/metrics';
import { generateSortByFilters } from '../filters/initialFilters';
import { AnalyticsActionHeader } from '../header/AnalyticsActionHeader';
import { CardList, isAnswered } from '../lists/CardList';
import { SearchAndSort } from '../lists/SearchAndSort';
import { useListChoice } from '../lists/useListChoice';
import { hasPostInsights } from '../tab/insights';
import { NoResultsPlaceholder } from '../tab/NoResultsPlaceholder';
import { type TabProps, useQuestion } from '../tab/useQuestion';
import { AnalyticsHashtagItem } from './AnalyticsHashtagItem';

const keyOf = ({ hashtag }: HashtagInsight) => hashtag;

export function HashtagScreen(tab: TabProps) {
  const dispatch = useAppDispatch();
  const question = useQuestion(tab);
  const choice = useListChoice();
  const total = useAppSelector(state => state.analytics.hashtagInsights?.total);

  const { items, paging } = usePages({
    query: [question.key, choice.key],
    keyOf,
    async load(page) {
      const result = await dispatch(getHashtagInsightsData({ ...question.ask(), ...choice.asked, page }));
      return succeeded(result) ? { items: [...result.payload.data.records], total: result.payload.data.total } : result;
    },
  });

  if (!hasPostInsights(question.account)) return <NoResultsPlaceholder />;

  const open = (hashtag: HashtagInsight) => {
    const { accountId, memberId } = question.ask();
    const apiInfo = { ...question.period(), selectedAccountId: accountId, chosenMember: memberId };
    navigate('HashtagPerformanceScreen', { hashtag, apiInfo });
  };
  const count = isAnswered(paging) ? total : undefined;
  const sortByFilters = generateSortByFilters(
    'hashtags',
    figuresOf(items[0]).map(([key]) => key),
  );

  return (
    <CardList
      items={items}
      keyOf={keyOf}
      paging={paging}
      renderItem={hashtag => <AnalyticsHashtagItem hashtag={hashtag} onPress={() => open(hashtag)} />}
      header={<AnalyticsActionHeader {...tab} tab="hashtag-analysis" count={count} order={choice.asked} />}
      action={<SearchAndSort choice={choice} sortByFilters={sortByFilters} />}
      empty={
        <EmptyPlaceholder
          tooltip={AppStrings.ANALYTICS_SOME_METRICS_CAN_ONLY_BE_GATHERED}
          description={AppStrings.ANALYTICS_NO_HASHTAGS}
        />
      }
    />
  );
}
