import { AppStrings } from '@/i18n';
import { Screen, SectionHead, type RouteProps } from '@/kit';
import { MetricCards } from '../figures/MetricCards';
import { figuresOf, metricKeysOf, metricTitle } from '../figures/metrics';
import { isAnswered } from '../lists/CardList';
import { ListHead } from '../lists/ListHead';
import { SearchAndSort } from '../lists/SearchAndSort';
import { AnalysedPosts } from '../posts/AnalysedPosts';
import { CompetitorItem } from './CompetitorItem';
import { useCompetitorPosts } from './useCompetitorPosts';

export function CompetitorPerformanceScreen({ route: { params } }: RouteProps<'CompetitorPerformanceScreen'>) {
  const { item } = params;
  const { posts, paging, choice } = useCompetitorPosts(params, item.account.id);
  const first = isAnswered(paging) ? posts?.[0] : undefined;
  const metrics = figuresOf(item).map(([key, value]) => ({ title: metricTitle(key), value: value || undefined }));

  return (
    <Screen edges={[]}>
      <AnalysedPosts
        posts={posts}
        paging={paging}
        canReload={false}
        competitorOf={() => item.account}
        header={
          <ListHead>
            <CompetitorItem item={item} />
            <MetricCards metrics={metrics} />
            <SectionHead title={AppStrings.ANALYTICS_TOP_POSTS} />
          </ListHead>
        }
        action={<SearchAndSort allowFilterByType choice={choice} sortByFilters={first && metricKeysOf(first)} />}
      />
    </Screen>
  );
}
