import { HomeNavigation } from '@/features/home/HomeNavigation';
import { notificationOptions, notificationStateFilters } from '@/foundation/tables/notifications';
import { AppStrings } from '@/i18n';
import { fromTheBottom, fromTheLeft, lazyRoute, lazyScreen, seeThrough, type RouteEntry, type RouteTable } from '@/kit';
import { RootNavigation } from './RootNavigation';
import type { RootStackRoutes } from './types';
import { AppUpdate } from './update';

/** They rise from the bottom and cover the whole screen. */
const modalRoutes = {
  NewPostNavigation: lazyRoute(() => import('@/features/composer/NewPostNavigation')),
  PostDetailsModalScreen: lazyRoute(
    () => import('@/features/post-details/details/PostDetailsScreen'),
    AppStrings.NAVIGATION_POST_DETAILS,
  ),
  DraftDetailsScreen: lazyRoute(
    () => import('@/features/home/drafts/DraftDetailsScreen'),
    AppStrings.NAVIGATION_DRAFT_DETAILS,
  ),
  HashtagPerformanceScreen: lazyRoute(
    () => import('@/features/analytics/hashtags/HashtagPerformanceScreen'),
    AppStrings.NAVIGATION_HASHTAG_PERFORMANCE,
  ),
  CompetitorPerformanceScreen: lazyRoute(
    () => import('@/features/analytics/competitors/CompetitorPerformanceScreen'),
    AppStrings.NAVIGATION_COMPETITOR_PERFORMANCE,
  ),
  PostPerformanceScreen: lazyRoute(
    () => import('@/features/analytics/performance/PostPerformanceScreen'),
    AppStrings.NAVIGATION_POST_PERFORMANCE,
  ),
  TrendingPostPerformanceScreen: lazyRoute(
    () => import('@/features/explore/trending/TrendingPostPerformanceScreen'),
    AppStrings.NAVIGATION_POST_OVERVIEW,
  ),
  CommentOverviewScreen: lazyRoute(
    () => import('@/features/post-details/comments/CommentOverviewScreen'),
    AppStrings.NAVIGATION_COMMENT_OVERVIEW,
  ),
  MediaCollectionScreen: lazyRoute(() => import('@/features/media-library/viewer/MediaCollectionScreen')),
  SocialAccountsScreen: lazyRoute(
    () => import('@/features/composer/accounts/SocialAccountsScreen'),
    AppStrings.NAVIGATION_ACCOUNTS,
  ),
  AccountsNavigation: lazyRoute(() => import('@/features/accounts/AccountsNavigation')),
  AccountReauthorization: {
    screen: lazyScreen(() => import('@/features/accounts/connection/AccountReauthorization')),
    options: seeThrough,
  },
  CreateWorkspaceNavigation: lazyRoute(() => import('@/features/workspaces/CreateWorkspaceNavigation')),
  AutoScheduleScreen: lazyRoute(
    () => import('@/features/composer-options/auto-schedule/AutoScheduleScreen'),
    AppStrings.NAVIGATION_AUTO_SCHEDULE,
  ),
  AutoShareScreen: lazyRoute(
    () => import('@/features/composer-options/auto-share/AutoShareScreen'),
    AppStrings.NAVIGATION_AUTO_SHARE,
  ),
  RecyclingScreen: lazyRoute(
    () => import('@/features/composer-options/recycling/RecyclingScreen'),
    AppStrings.NAVIGATION_RECYCLE_POST,
  ),
  FollowUpCommentsScreen: lazyRoute(
    () => import('@/features/composer-options/comments/FollowUpCommentsScreen'),
    AppStrings.NAVIGATION_FOLLOW_UP_COMMENTS,
  ),
  PostPreviewScreen: lazyRoute(
    () => import('@/features/composer/preview/PostPreviewScreen'),
    AppStrings.NAVIGATION_POST_PREVIEW,
  ),
  CrispChatScreen: lazyRoute(
    () => import('@/features/settings/menu/CrispChatScreen'),
    AppStrings.NAVIGATION_KAVORI_SUPPORT,
  ),
  SettingsNavigation: lazyRoute(() => import('@/features/settings/SettingsNavigation')),
  SocialAccountSettingsNavigation: lazyRoute(() => import('@/features/accounts/SocialAccountSettingsNavigation')),
  ReminderPostScreen: lazyRoute(
    () => import('@/features/post-details/reminder/ReminderPostScreen'),
    AppStrings.NAVIGATION_POST_REMINDER,
  ),
  MediaLibraryDetailsScreen: lazyRoute(
    () => import('@/features/media-library/details/MediaLibraryDetails'),
    AppStrings.NAVIGATION_MEDIA_DETAILS,
  ),
  AppUpdate: { screen: AppUpdate },
  RecurringScreen: lazyRoute(
    () => import('@/features/composer-options/recurring/RecurringScreen'),
    AppStrings.NAVIGATION_RECURRING,
  ),
  FilterScreen: lazyRoute(() => import('@/features/posts/filter/FilterScreen'), AppStrings.NAVIGATION_FILTER_POSTS),
  AnalyticsFilterScreen: lazyRoute(
    () => import('@/features/analytics/filters/AnalyticsFilterScreen'),
    AppStrings.NAVIGATION_ANALYTICS_FILTERS,
  ),
  AccountsFilterScreen: lazyRoute(
    () => import('@/features/analytics/filters/AccountsFilterScreen'),
    AppStrings.NAVIGATION_FILTER_ACCOUNTS,
  ),
  AddMemberNavigation: lazyRoute(() => import('@/features/workspaces/AddMemberNavigation')),
  MustEnableTwoFAScreen: lazyRoute(
    () => import('@/features/auth/twoFactor/EnableTwoFAScreen'),
    AppStrings.NAVIGATION_ENABLE_2FA,
    { options: { gestureEnabled: false, headerLeft: () => null } },
  ),
  WorkspaceDrawer: {
    screen: lazyScreen(() => import('@/features/workspaces/drawer/DrawerComponent')),
    options: fromTheLeft,
  },
  ConnectThreadsScreen: lazyRoute(
    () => import('@/features/accounts/connection/ConnectThreadsScreen'),
    AppStrings.NAVIGATION_CONNECT_THREADS,
  ),
  AddCompetitorScreen: lazyRoute(
    () => import('@/features/analytics/competitors/AddCompetitorScreen'),
    AppStrings.NAVIGATION_ADD_COMPETITOR,
  ),
  ViewCompetitorsRecentPostsScreen: lazyRoute(
    () => import('@/features/analytics/competitors/ViewCompetitorsRecentPostsScreen'),
    AppStrings.NAVIGATION_RECENT_POSTS_BY_COMPETITORS,
  ),
  BestTimesToPostScreen: lazyRoute(
    () => import('@/features/analytics/best-times/BestTimesToPostScreen'),
    AppStrings.NAVIGATION_BEST_TIMES_TO_POST,
  ),
  NotificationsScreen: lazyRoute(
    () => import('@/features/notifications/centre/NotificationsScreen'),
    AppStrings.NAVIGATION_NOTIFICATIONS,
    { initialParams: { notificationStateFilters, notificationOptions } },
  ),
  AnalyticsSortAndFilter: lazyRoute(
    () => import('@/features/analytics/filters/AnalyticsSortAndFilter'),
    AppStrings.NAVIGATION_SORT_AND_FILTER,
  ),
  NewsFiltersScreen: lazyRoute(() => import('@/features/explore/news/filters/NewsFiltersScreen'), ''),
  RSSFilters: lazyRoute(() => import('@/features/explore/rss/RSSFilters'), AppStrings.NAVIGATION_FILTER_RSS_FEEDS),
  TrendingPostsFilters: lazyRoute(
    () => import('@/features/explore/trending/TrendingPostsFilters'),
    AppStrings.NAVIGATION_FILTER_TRENDING_POSTS,
  ),
  AddRssScreen: lazyRoute(() => import('@/features/explore/rss/form/AddRssScreen'), AppStrings.NAVIGATION_ADD_RSS_FEED),
  EditRssScreen: lazyRoute(
    () => import('@/features/explore/rss/automation/EditRssScreen'),
    AppStrings.NAVIGATION_EDIT_RSS_FEED,
  ),
} satisfies Partial<RouteTable<RootStackRoutes>>;

/** They come in from the side, and cover the tab bar too. */
const cardRoutes = {
  CreateQueryScreen: lazyRoute(
    () => import('@/features/explore/news/query/CreateQueryScreen'),
    AppStrings.NAVIGATION_CREATE_QUERY,
  ),
  HomeNavigation: { screen: HomeNavigation },
  NewDraftScreen: lazyRoute(
    () => import('@/features/home/drafts/NewDraftScreen'),
    AppStrings.NAVIGATION_CREATE_DRAFT_IDEA,
  ),
  PhotoEditorScreen: lazyRoute(() => import('@/features/media-library/editor/PhotoEditor'), undefined, {
    // By default iOS takes a stroke that begins within 50 points of the edge for "back", which would lose the edit.
    options: { gestureResponseDistance: 12 },
  }),
  ToolsNavigation: lazyRoute(() => import('@/features/tools/ToolsNavigation')),
} satisfies Partial<RouteTable<RootStackRoutes>>;

const asModals = <Routes extends Record<string, RouteEntry>>(routes: Routes) =>
  Object.fromEntries(
    Object.entries(routes).map(([name, entry]) => [
      name,
      { ...entry, options: { ...fromTheBottom, ...entry.options } },
    ]),
  ) as Routes;

export const routeTable: RouteTable<RootStackRoutes> = {
  RootNavigation: { screen: RootNavigation },
  ...asModals(modalRoutes),
  ...cardRoutes,
};
