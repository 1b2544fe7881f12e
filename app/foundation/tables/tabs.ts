import type { UserProfile } from '../records';

/** "create" holds the place under the create button; "notifications" and "settings" never show in the bar. */
export const tabs = {
  posts: 'posts',
  mediaLibrary: 'mediaLibrary',
  create: 'create',
  notifications: 'notifications',
  settings: 'settings',
  analytics: 'analytics',
  explore: 'explore',
  home: 'home',
} as const;

export type Tab = keyof typeof tabs;

/** Only an explicit false takes tabs away: a profile that is missing, or silent about the right, keeps all. */
export function tabsForPlan(profile: Pick<UserProfile, 'post_actions'> | null | undefined): Tab[] {
  return profile?.post_actions === false
    ? [tabs.explore, tabs.posts, tabs.analytics]
    : [tabs.home, tabs.explore, tabs.posts, tabs.mediaLibrary, tabs.analytics];
}

/** "campaigns" has no tab on the screen. */
export const analyticsTabs = {
  overview: 'overview',
  postInsights: 'postInsights',
  campaigns: 'campaigns',
  hashtags: 'hashtags',
  competitors: 'competitors',
} as const;

export type AnalyticsTab = keyof typeof analyticsTabs;

export const exploreTabs = { trendingPosts: 'trendingPosts', rssFeed: 'rssFeed', news: 'news' } as const;

/** The pages of the home screen's posts pager. */
export const homePostsType = {
  scheduledPosts: 'scheduledPosts',
  competitorPosts: 'competitorPosts',
  trendingPosts: 'trendingPosts',
} as const;
