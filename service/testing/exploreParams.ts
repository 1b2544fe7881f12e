import type { ExploreRoutes } from '@/features/explore/routes';

import { seededWorkspace } from '../seed/workspaces';
import type { Db } from '../state/db';
import { feedsOf } from '../state/explore/feeds';
import { trendingOf } from '../state/explore/trending';

/** What the routes of the explore tab are opened with. */
export function exploreParams(db: Db): Partial<ExploreRoutes> {
  const onFiltersChange = () => {};
  const rssFeed = feedsOf(seededWorkspace(db, 'main'), db).find(feed => feed.record.action === 'post_now')?.record;
  const posts = trendingOf(db).map(({ post }) => post);
  const tempPostInsights = posts.filter(post => post.type === 'photo' && post.details?.account).slice(0, 2);

  return {
    AddRssScreen: { onFiltersChange },
    EditRssScreen: rssFeed && { rssFeed, editMode: true, onFiltersChange },
    NewsFiltersScreen: { selectedOptionKey: 'latest' },
    RSSFilters: { filters: { rss_feeds: [{ name: 'Journal', selected: true }], usage: [] }, onFiltersChange },
    TrendingPostPerformanceScreen: { tempPostInsights, index: 0 },
    TrendingPostsFilters: { filters: {}, onFiltersChange },
  };
}
