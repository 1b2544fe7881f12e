import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AccountsRoutes, AccountsStackRoutes, SocialAccountSettingsStackRoutes } from '@/features/accounts/routes';
import type { AnalyticsRoutes, StatisticsStackRoutes } from '@/features/analytics/routes';
import type { AuthRoutes, AuthStackRoutes } from '@/features/auth/routes';
import type { ComposerOptionsRoutes } from '@/features/composer-options/routes';
import type { ComposerRoutes, NewPostStackRoutes } from '@/features/composer/routes';
import type { ExploreRoutes, ExploreStackRoutes } from '@/features/explore/routes';
import type { HomeRoutes, HomeStackRoutes } from '@/features/home/routes';
import type { MediaLibraryRoutes, MediaLibraryStackRoutes } from '@/features/media-library/routes';
import type { NotificationsRoutes } from '@/features/notifications/routes';
import type { PostDetailsRoutes } from '@/features/post-details/routes';
import type { PostsRoutes, PostsStackRoutes } from '@/features/posts/routes';
import type { SettingsRoutes, SettingsStackRoutes } from '@/features/settings/routes';
import type { ToolsRoutes, ToolsStackRoutes } from '@/features/tools/routes';
import type { AddMemberStackRoutes, OnboardingStackRoutes, WorkspacesRoutes } from '@/features/workspaces/routes';

export type TabRoutes = {
  HomeNavigation: HomeRoutes['HomeNavigation'];
  ExploreNavigation: NavigatorScreenParams<ExploreStackRoutes> | undefined;
  PostsNavigation: NavigatorScreenParams<PostsStackRoutes> | undefined;
  MediaLibraryNavigation: NavigatorScreenParams<MediaLibraryStackRoutes> | undefined;
  StatisticsNavigation: NavigatorScreenParams<StatisticsStackRoutes> | undefined;
};

/** Only one of them exists at a time. */
export type TopLevelRoutes = {
  AuthNavigation: NavigatorScreenParams<AuthStackRoutes> | undefined;
  OnboardingNavigation: NavigatorScreenParams<OnboardingStackRoutes> | undefined;
  MainTabNavigation: NavigatorScreenParams<TabRoutes> | undefined;
};

export type RootStackRoutes = {
  RootNavigation: NavigatorScreenParams<TopLevelRoutes> | undefined;
  AppUpdate: { isOptionalUpdate: true };
} & AccountsRoutes &
  AnalyticsRoutes &
  AuthRoutes &
  ComposerOptionsRoutes &
  ComposerRoutes &
  ExploreRoutes &
  HomeRoutes &
  MediaLibraryRoutes &
  NotificationsRoutes &
  PostDetailsRoutes &
  PostsRoutes &
  SettingsRoutes &
  ToolsRoutes &
  WorkspacesRoutes;

/** Every name that `navigate` takes. Add a new stack here; the compiler then asks for its lines in `parentOf`. */
export type AppRoutes = RootStackRoutes &
  TopLevelRoutes &
  TabRoutes &
  AccountsStackRoutes &
  AddMemberStackRoutes &
  AuthStackRoutes &
  ExploreStackRoutes &
  HomeStackRoutes &
  MediaLibraryStackRoutes &
  NewPostStackRoutes &
  OnboardingStackRoutes &
  PostsStackRoutes &
  SettingsStackRoutes &
  SocialAccountSettingsStackRoutes &
  StatisticsStackRoutes &
  ToolsStackRoutes;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppRoutes {}
  }
}
