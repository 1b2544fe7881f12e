import { useAppSelector } from '@/core/hooks';
import { competitorAccount, postAccount } from '@/foundation/rules/accounts';
import type { RouteProps } from '@/kit';
import { postMetrics } from '../figures/metrics';
import { PostPerformance } from './PostPerformance';
import { useStepper } from './useStepper';

export function PostPerformanceScreen({ route: { params } }: RouteProps<'PostPerformanceScreen'>) {
  const { tempPostInsights, index, loadMore, isCompetitor, isHashtag, isHome } = params;
  const accounts = useAppSelector(state => state.accounts.accounts);
  const competitors = useAppSelector(state => state.analytics.allCompetitors);
  // The opener's own list, so that the pages which are loaded from here are there on return.
  const page = useAppSelector(({ analytics }) => {
    if (isHashtag || isHome) return undefined;
    return isCompetitor ? analytics.competitorPostInsights : analytics.postInsights;
  });

  const posts = page?.posts ?? tempPostInsights;
  const { post, ...stepper } = useStepper({ posts, index, hasMore: posts.length < (page?.total ?? 0), loadMore });
  const account = isCompetitor
    ? (competitorAccount(competitors, post?.account_id) ?? params.competitor)
    : postAccount(accounts, post?.account_id);

  return (
    <PostPerformance
      post={post && { ...post, account }}
      metrics={post ? postMetrics(post, account?.provider) : []}
      stepper={isHome ? undefined : stepper}
      isForeign={isCompetitor}
    />
  );
}
