import { useAppSelector } from '@/core/hooks';
import { competitorAccount } from '@/foundation/rules/accounts';
import { Screen, type RouteProps } from '@/kit';
import { metricKeysOf } from '../figures/metrics';
import { generateSortByFilters } from '../filters/initialFilters';
import { PeriodLine } from '../header/PeriodLine';
import { ListHead } from '../lists/ListHead';
import { SearchAndSort } from '../lists/SearchAndSort';
import { AnalysedPosts } from '../posts/AnalysedPosts';
import { useCompetitorPosts } from './useCompetitorPosts';

export function ViewCompetitorsRecentPostsScreen({
  route: { params },
}: RouteProps<'ViewCompetitorsRecentPostsScreen'>) {
  const competitors = useAppSelector(state => state.analytics.allCompetitors);
  const { posts, paging, choice } = useCompetitorPosts(params);
  const sortByFilters = generateSortByFilters('postInsights', metricKeysOf(posts?.[0]));

  return (
    <Screen edges={[]}>
      <AnalysedPosts
        posts={posts}
        paging={paging}
        competitorOf={post => competitorAccount(competitors, post.account_id)}
        header={
          <ListHead>
            <PeriodLine period={params} />
          </ListHead>
        }
        action={<SearchAndSort allowFilterByType choice={choice} sortByFilters={sortByFilters} />}
      />
    </Screen>
  );
}
