import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { setAnalyticsNavigationOptions } from '@/core/actions/analytics';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getCompetitorsPostsSelector, getScheduledPostsSelector } from '@/core/selectors';
import { getHomeTrendingPostsSelector, trendingPicture } from '@/features/explore';
import { Icon } from '@/foundation/icons';
import type { CompetitorAccount, MeasuredPost, Post, PostInsight, TrendingPost } from '@/foundation/records';
import { calculateDate, prettifyNumber } from '@/foundation/rules/analyticsValues';
import { mediaThumbnailUri } from '@/foundation/rules/thumbnails';
import { timeFrames } from '@/foundation/tables/analyticsFilters';
import { postStateFilters } from '@/foundation/tables/postFilters';
import { homePostsType } from '@/foundation/tables/tabs';
import { normalize, spacing } from '@/foundation/theme';
import { dateFormatterOptions, useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { navigate, Skeleton, Spoken, Text } from '@/kit';
import { Pager } from '@/kit/pager';
import { PostShapes } from '../DashboardShapes';
import { layout, MOST_POSTS } from '../layout';
import { PostCompressed } from './PostCompressed';
import { PostsOverview } from './PostsOverview';

const TRENDING_TAB = 2;

const firstOf = <Entry,>(page: { posts?: Entry[] } | undefined) => page?.posts?.slice(0, MOST_POSTS) ?? [];

/** A card for each kind of post of which there are some. */
export function PostsOverviewPager() {
  // The home is painted with the first card; those beside it are made after that.
  const areOthersDue = useDeferredValue(true, false);
  const upcoming = firstOf(useAppSelector(getScheduledPostsSelector));
  const ofCompetitors = firstOf(useAppSelector(getCompetitorsPostsSelector));
  const trending = firstOf(useAppSelector(getHomeTrendingPostsSelector));
  // Competitors' posts are loaded last. Without a card kept for them, they would push aside the one being read.
  const areCompetitorsAwaited = useAppSelector(
    ({ analytics: { homeCompetitors, homeCompetitorPosts, getHomeCompetitorPostsLoading } }) =>
      Boolean(homeCompetitors?.length && !homeCompetitorPosts && getHomeCompetitorPostsLoading),
  );

  const pages = [
    upcoming.length > 0 && { type: homePostsType.scheduledPosts, card: <UpcomingPosts posts={upcoming} /> },
    (ofCompetitors.length > 0 || areCompetitorsAwaited) && {
      type: homePostsType.competitorPosts,
      card: <CompetitorPosts posts={ofCompetitors} />,
    },
    trending.length > 0 && { type: homePostsType.trendingPosts, card: <TrendingPosts posts={trending} /> },
  ].filter(page => page !== false);
  if (pages.length === 0) return null;

  return (
    <Pager
      items={pages}
      keyOf={({ type }) => type}
      renderPage={({ card }, index) => (index === 0 || areOthersDue) && card}
      showIndicator
      style={pages.length > 1 && layout.pager}
    />
  );
}

function UpcomingPosts({ posts }: { posts: Post[] }) {
  const time = useTime();
  const viewAll = () =>
    navigate('PostsNavigation', { screen: 'PostsTab', params: { applyFilter: postStateFilters.scheduled[0] } });

  return (
    <PostsOverview title={AppStrings.HOME_UPCOMING_POSTS} infoSubtitle={AppStrings.HOME_DATE} onViewAllPress={viewAll}>
      {posts.map(post => (
        <PostCompressed
          key={post.id}
          // Otherwise the post's author would show until the accounts have come.
          post={{ ...post, user: undefined }}
          picture={mediaThumbnailUri(post)}
          onPress={() => navigate('PostDetailsModalScreen', { post })}
          rightComponent={
            <View style={styles.date}>
              <Text variant="caption">{time.format(post.scheduled_at, dateFormatterOptions.timeFormat)}</Text>
              <Text variant="caption" color="text">
                {time.format(post.scheduled_at, dateFormatterOptions.dateFormat)}
              </Text>
            </View>
          }
        />
      ))}
    </PostsOverview>
  );
}

function CompetitorPosts({ posts }: { posts: (PostInsight & { account?: CompetitorAccount })[] }) {
  const dispatch = useAppDispatch();
  const time = useTime();

  const viewAll = () => {
    const { startDate = '', endDate = '' } = calculateDate(time, timeFrames.lastSevenDays);
    dispatch(setAnalyticsNavigationOptions(true, true));
    navigate('ViewCompetitorsRecentPostsScreen', { startDate, endDate });
  };
  const shared = { tempPostInsights: posts, isHome: true, isCompetitor: true };

  return (
    <PostsOverview
      title={AppStrings.HOME_COMPETITOR_POSTS}
      infoSubtitle={AppStrings.HOME_LIKES}
      onViewAllPress={viewAll}
    >
      {posts.map((post, index) => (
        <PostCompressed
          key={post.id}
          post={post}
          picture={mediaThumbnailUri(post)}
          onPress={() => navigate('PostPerformanceScreen', { ...shared, index, competitor: post.account })}
          rightComponent={<Likes post={post} />}
        />
      ))}
      {posts.length === 0 && (
        <Skeleton>
          <PostShapes />
        </Skeleton>
      )}
    </PostsOverview>
  );
}

function TrendingPosts({ posts }: { posts: TrendingPost[] }) {
  const viewAll = () => navigate('ExploreNavigation', { screen: 'ExploreScreen', params: { tab: TRENDING_TAB } });

  return (
    <PostsOverview title={AppStrings.HOME_TRENDING_POSTS} infoSubtitle={AppStrings.HOME_LIKES} onViewAllPress={viewAll}>
      {posts.map((post, index) => (
        <PostCompressed
          key={post.id}
          post={post}
          picture={mediaThumbnailUri(post) ?? trendingPicture(post)}
          onPress={() => navigate('TrendingPostPerformanceScreen', { tempPostInsights: posts, index, isHome: true })}
          rightComponent={<Likes post={post} />}
        />
      ))}
    </PostsOverview>
  );
}

function Likes({ post }: { post: MeasuredPost }) {
  const { translate } = useTranslation();
  return (
    <View style={styles.likes}>
      <Spoken text={translate(AppStrings.HOME_LIKES)}>
        <Icon name="heart" size={14} color="textMuted" />
      </Spoken>
      <Text variant="tags">{prettifyNumber(post.analytics?.likes?.value)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  date: { minWidth: normalize(72), alignItems: 'flex-end' },
  likes: {
    minWidth: normalize(60),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.xs,
  },
});
