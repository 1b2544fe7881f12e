import { exploreTabs } from '@/foundation/tables/tabs';
import { AppStrings, useTranslation } from '@/i18n';
import { Screen, type RouteProps } from '@/kit';
import { TabView } from '@/kit/pager';
import { NewsScreen } from './news/NewsScreen';
import { RSSScreen } from './rss/RSSScreen';
import { TrendingPostsScreen } from './trending/TrendingPostsScreen';

/** Links name a tab by its position here. */
const tabs = [
  { key: exploreTabs.news, title: AppStrings.EXPLORE_NEWS, Scene: NewsScreen },
  { key: exploreTabs.rssFeed, title: AppStrings.EXPLORE_RSS_FEEDS, Scene: RSSScreen },
  { key: exploreTabs.trendingPosts, title: AppStrings.EXPLORE_TRENDING_POSTS, Scene: TrendingPostsScreen },
];

/** The route's parameter alone says which tab shows, so that a link and a press cannot disagree. */
export function ExploreScreen({ route: { params }, navigation }: RouteProps<'ExploreScreen'>) {
  const { translate } = useTranslation();
  const routes = tabs.map(tab => ({ ...tab, title: translate(tab.title) }));

  return (
    <Screen edges={[]}>
      <TabView
        navigationState={{ index: params?.tab ?? 0, routes }}
        onIndexChange={tab => navigation.setParams({ tab })}
        renderScene={({ route: { Scene }, isShown }) => <Scene isShown={isShown} />}
      />
    </Screen>
  );
}
