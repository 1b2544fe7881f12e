import { HomeNavigation } from '@/features/home/HomeNavigation';
import { fromTheBottom, fromTheLeft, lazyScreen, seeThrough, type RouteEntry, type RouteTable } from '@/foundation/kit';
import { notificationOptions, notificationStateFilters } from '@/foundation/tables/notifications';
import { AppStrings } from '@/i18n';
import { RootNavigation } from './RootNavigation';
import type { RootStackRoutes } from './types';
import { AppUpdate } from './update';

/** They rise from the bottom and cover the whole screen. */
const modalRoutes = {
  NewPostNavigation: {
    screen: lazyScreen(async () => (await import('@/features/composer/NewPostNavigation')).NewPostNavigation),
  },
  PostDetailsModalScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/post-details/screens/PostDetailsScreen')).PostDetailsScreen,
    ),
    title: AppStrings.NAVIGATION_POST_DETAILS,
  },
  DraftDetailsScreen: {
    screen: lazyScreen(async () => (await import('@/features/home/screens/DraftDetailsScreen')).DraftDetailsScreen),
    title: AppStrings.NAVIGATION_DRAFT_DETAILS,
  },
  HashtagPerformanceScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/analytics/screens/HashtagPerformanceScreen')).HashtagPerformanceScreen,
    ),
    title: AppStrings.NAVIGATION_HASHTAG_PERFORMANCE,
  },
  CompetitorPerformanceScreen: {
    screen: lazyScreen(
      async () =>
        (await import('@/features/analytics/screens/CompetitorPerformanceScreen')).CompetitorPerformanceScreen,
    ),
    title: AppStrings.NAVIGATION_COMPETITOR_PERFORMANCE,
  },
  PostPerformanceScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/analytics/screens/PostPerformanceScreen')).PostPerformanceScreen,
    ),
    title: AppStrings.NAVIGATION_POST_PERFORMANCE,
  },
  TrendingPostPerformanceScreen: {
    screen: lazyScreen(
      async () =>
        (await import('@/features/explore/screens/TrendingPostPerformanceScreen')).TrendingPostPerformanceScreen,
    ),
    title: AppStrings.NAVIGATION_POST_OVERVIEW,
  },
  CommentOverviewScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/post-details/screens/CommentOverviewScreen')).CommentOverviewScreen,
    ),
    title: AppStrings.NAVIGATION_COMMENT_OVERVIEW,
  },
  MediaCollectionScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/media-library/screens/MediaCollectionScreen')).MediaCollectionScreen,
    ),
  },
  SocialAccountsScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/composer/screens/SocialAccountsScreen')).SocialAccountsScreen,
    ),
    title: '',
  },
  AccountsNavigation: {
    screen: lazyScreen(async () => (await import('@/features/accounts/AccountsNavigation')).AccountsNavigation),
  },
  AccountReauthorization: {
    screen: lazyScreen(
      async () =>
        (await import('@/features/accounts/connection/screens/AccountReauthorization')).AccountReauthorization,
    ),
    options: seeThrough,
  },
  CreateWorkspaceNavigation: {
    screen: lazyScreen(
      async () => (await import('@/features/workspaces/CreateWorkspaceNavigation')).CreateWorkspaceNavigation,
    ),
  },
  AutoScheduleScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/composer-options/screens/AutoScheduleScreen')).AutoScheduleScreen,
    ),
    title: AppStrings.NAVIGATION_AUTO_SCHEDULE,
  },
  AutoShareScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/composer-options/screens/AutoShareScreen')).AutoShareScreen,
    ),
    title: AppStrings.NAVIGATION_AUTO_SHARE,
  },
  RecyclingScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/composer-options/screens/RecyclingScreen')).RecyclingScreen,
    ),
    title: AppStrings.NAVIGATION_RECYCLE_POST,
  },
  FollowUpCommentsScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/composer-options/screens/FollowUpCommentsScreen')).FollowUpCommentsScreen,
    ),
    title: AppStrings.NAVIGATION_FOLLOW_UP_COMMENTS,
  },
  PostPreviewScreen: {
    screen: lazyScreen(async () => (await import('@/features/composer/screens/PostPreviewScreen')).PostPreviewScreen),
    title: AppStrings.NAVIGATION_POST_PREVIEW,
  },
  CrispChatScreen: {
    screen: lazyScreen(async () => (await import('@/features/settings/screens/CrispChatScreen')).CrispChatScreen),
    title: AppStrings.NAVIGATION_KAVORI_SUPPORT,
  },
  SettingsNavigation: {
    screen: lazyScreen(async () => (await import('@/features/settings/SettingsNavigation')).SettingsNavigation),
  },
  SocialAccountSettingsNavigation: {
    screen: lazyScreen(
      async () => (await import('@/features/accounts/SocialAccountSettingsNavigation')).SocialAccountSettingsNavigation,
    ),
  },
  ReminderPostScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/post-details/screens/ReminderPostScreen')).ReminderPostScreen,
    ),
    title: AppStrings.NAVIGATION_POST_REMINDER,
  },
  MediaLibraryDetailsScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/media-library/screens/MediaLibraryDetails')).MediaLibraryDetails,
    ),
    title: AppStrings.NAVIGATION_MEDIA_DETAILS,
  },
  AppUpdate: { screen: AppUpdate },
  RecurringScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/composer-options/screens/RecurringScreen')).RecurringScreen,
    ),
    title: AppStrings.NAVIGATION_RECURRING,
  },
  FilterScreen: {
    screen: lazyScreen(async () => (await import('@/features/posts/screens/FilterScreen')).FilterScreen),
    title: AppStrings.NAVIGATION_FILTER_POSTS,
  },
  AnalyticsFilterScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/analytics/screens/AnalyticsFilterScreen')).AnalyticsFilterScreen,
    ),
    title: AppStrings.NAVIGATION_ANALYTICS_FILTERS,
  },
  AccountsFilterScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/analytics/screens/AccountsFilterScreen')).AccountsFilterScreen,
    ),
    title: AppStrings.NAVIGATION_FILTER_ACCOUNTS,
  },
  AddMemberNavigation: {
    screen: lazyScreen(async () => (await import('@/features/workspaces/AddMemberNavigation')).AddMemberNavigation),
  },
  MustEnableTwoFAScreen: {
    screen: lazyScreen(async () => (await import('@/features/auth/screens/EnableTwoFAScreen')).EnableTwoFAScreen),
    title: AppStrings.NAVIGATION_ENABLE_2FA,
    options: { gestureEnabled: false, headerLeft: () => null },
  },
  WorkspaceDrawer: {
    screen: lazyScreen(async () => (await import('@/features/workspaces/screens/DrawerComponent')).DrawerComponent),
    options: fromTheLeft,
  },
  ConnectThreadsScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/accounts/connection/screens/ConnectThreadsScreen')).ConnectThreadsScreen,
    ),
    title: AppStrings.NAVIGATION_CONNECT_THREADS,
  },
  AddCompetitorScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/analytics/screens/AddCompetitorScreen')).AddCompetitorScreen,
    ),
    title: AppStrings.NAVIGATION_ADD_COMPETITOR,
  },
  ViewCompetitorsRecentPostsScreen: {
    screen: lazyScreen(
      async () =>
        (await import('@/features/analytics/screens/ViewCompetitorsRecentPostsScreen'))
          .ViewCompetitorsRecentPostsScreen,
    ),
    title: AppStrings.NAVIGATION_RECENT_POSTS_BY_COMPETITORS,
  },
  BestTimesToPostScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/analytics/screens/BestTimesToPostScreen')).BestTimesToPostScreen,
    ),
    title: AppStrings.NAVIGATION_BEST_TIMES_TO_POST,
  },
  NotificationsScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/notifications/screens/NotificationsScreen')).NotificationsScreen,
    ),
    title: AppStrings.NAVIGATION_NOTIFICATIONS,
    initialParams: { notificationStateFilters, notificationOptions },
  },
  AnalyticsSortAndFilter: {
    screen: lazyScreen(
      async () => (await import('@/features/analytics/screens/AnalyticsSortAndFilter')).AnalyticsSortAndFilter,
    ),
    title: AppStrings.NAVIGATION_SORT_AND_FILTER,
  },
  NewsFiltersScreen: {
    screen: lazyScreen(async () => (await import('@/features/explore/screens/NewsFiltersScreen')).NewsFiltersScreen),
    title: '',
  },
  RSSFilters: {
    screen: lazyScreen(async () => (await import('@/features/explore/screens/RSSFilters')).RSSFilters),
    title: AppStrings.NAVIGATION_FILTER_RSS_FEEDS,
  },
  TrendingPostsFilters: {
    screen: lazyScreen(
      async () => (await import('@/features/explore/screens/TrendingPostsFilters')).TrendingPostsFilters,
    ),
    title: AppStrings.NAVIGATION_FILTER_TRENDING_POSTS,
  },
  AddRssScreen: {
    screen: lazyScreen(async () => (await import('@/features/explore/screens/AddRssScreen')).AddRssScreen),
    title: AppStrings.NAVIGATION_ADD_RSS_FEED,
  },
  EditRssScreen: {
    screen: lazyScreen(async () => (await import('@/features/explore/screens/EditRssScreen')).EditRssScreen),
    title: AppStrings.NAVIGATION_EDIT_RSS_FEED,
  },
} satisfies Partial<RouteTable<RootStackRoutes>>;

/** They come in from the side, and cover the tab bar too. */
const cardRoutes = {
  CreateQueryScreen: {
    screen: lazyScreen(async () => (await import('@/features/explore/screens/CreateQueryScreen')).CreateQueryScreen),
    title: AppStrings.NAVIGATION_CREATE_QUERY,
  },
  HomeNavigation: { screen: HomeNavigation },
  NewDraftScreen: {
    screen: lazyScreen(async () => (await import('@/features/home/screens/NewDraftScreen')).NewDraftScreen),
    title: AppStrings.NAVIGATION_CREATE_DRAFT_IDEA,
  },
  PhotoEditorScreen: {
    screen: lazyScreen(async () => (await import('@/features/media-library/screens/PhotoEditor')).PhotoEditor),
  },
  ToolsNavigation: {
    screen: lazyScreen(async () => (await import('@/features/tools/ToolsNavigation')).ToolsNavigation),
  },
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
