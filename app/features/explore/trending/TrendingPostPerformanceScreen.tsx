import { useAppSelector } from '@/core/hooks';
import { PostPerformance, useStepper } from '@/features/analytics';
import type { TrendingPost } from '@/foundation/records';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings } from '@/i18n';
import type { RouteProps } from '@/kit';
import { getTrendingPostsSelector } from './selectors';
import { trendingMetrics } from './trendingMetrics';

/** Where the author is unknown, the network stands in. */
function withAuthor(post: TrendingPost) {
  const { provider, account } = post.details ?? {};
  return { ...post, account: { id: '', name: humanizeSocialNetworkName(provider), ...account, provider } };
}

export function TrendingPostPerformanceScreen({ route: { params } }: RouteProps<'TrendingPostPerformanceScreen'>) {
  const { tempPostInsights, index, onLoadMore, isHome } = params;
  // The tab's own list, so that the pages which are loaded from here are there on return.
  const page = useAppSelector(state => state.explore.trendingPosts);
  const ofTab = useAppSelector(getTrendingPostsSelector).posts;
  const hasMore = page !== undefined && page.posts.length < page.total;

  const posts = (!isHome && ofTab) || tempPostInsights;
  const { post, ...stepper } = useStepper({ posts, index, hasMore, loadMore: onLoadMore });

  return (
    <PostPerformance
      isForeign
      post={post && withAuthor(post)}
      metrics={post ? trendingMetrics(post) : []}
      stepper={isHome ? undefined : stepper}
      addFailure={AppStrings.EXPLORE_ERROR_OCCURED_WHILE_UPLOADING_COMMENT}
    />
  );
}
