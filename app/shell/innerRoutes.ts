import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { navigationRef, type RouteName } from '@/kit';
import type { RootStackRoutes } from './types';

/** The navigator that holds each route which is not in the root stack. */
export const parentOf: Record<Exclude<RouteName, keyof RootStackRoutes>, RouteName> = {
  AuthNavigation: 'RootNavigation',
  OnboardingNavigation: 'RootNavigation',
  MainTabNavigation: 'RootNavigation',

  ExploreNavigation: 'MainTabNavigation',
  PostsNavigation: 'MainTabNavigation',
  MediaLibraryNavigation: 'MainTabNavigation',
  StatisticsNavigation: 'MainTabNavigation',

  SelectAccountProviderScreen: 'AccountsNavigation',
  AddNewAccountScreen: 'AccountsNavigation',
  AccountsScreen: 'AccountsNavigation',
  AccountProfileScreen: 'AccountsNavigation',
  WordPressConnectorScreen: 'AccountsNavigation',

  AddMemberScreen: 'AddMemberNavigation',

  WelcomeAndToolsScreen: 'AuthNavigation',
  SignInScreen: 'AuthNavigation',
  EmailConfirmationScreen: 'AuthNavigation',
  SignUpScreen: 'AuthNavigation',
  ForgotPasswordScreen: 'AuthNavigation',
  TwoFAScreen: 'AuthNavigation',

  ExploreScreen: 'ExploreNavigation',

  HomeScreen: 'HomeNavigation',
  DraftsScreen: 'HomeNavigation',

  MediaLibraryScreen: 'MediaLibraryNavigation',

  NewPostScreen: 'NewPostNavigation',
  TaggingScreen: 'NewPostNavigation',

  OnboardingQuestionnaireScreen: 'OnboardingNavigation',
  CreateWorkspaceScreen: 'OnboardingNavigation',

  PostsTab: 'PostsNavigation',
  PostDetailsScreen: 'PostsNavigation',

  SettingsScreen: 'SettingsNavigation',
  AccountScreen: 'SettingsNavigation',
  BonusScreen: 'SettingsNavigation',
  ChangePasswordScreen: 'SettingsNavigation',
  ChangeEmailScreen: 'SettingsNavigation',
  LanguageScreen: 'SettingsNavigation',
  IntegrationsScreen: 'SettingsNavigation',
  AppearanceScreen: 'SettingsNavigation',
  NotificationSettingsScreen: 'SettingsNavigation',
  ChangeTimezoneScreen: 'SettingsNavigation',
  TwoFactorAuthScreen: 'SettingsNavigation',
  EnableTwoFAScreen: 'SettingsNavigation',

  AccountSettingsScreen: 'SocialAccountSettingsNavigation',
  SocialAccountSettingsScreen: 'SocialAccountSettingsNavigation',
  SyncScreen: 'SocialAccountSettingsNavigation',
  DuplicateSettingsScreen: 'SocialAccountSettingsNavigation',
  MoveToAnotherWorkspaceScreen: 'SocialAccountSettingsNavigation',
  MemberSettingsScreen: 'SocialAccountSettingsNavigation',
  PinterestDefaultBoardScreen: 'SocialAccountSettingsNavigation',
  WordpressPostingAsScreen: 'SocialAccountSettingsNavigation',
  DefaultLocationScreen: 'SocialAccountSettingsNavigation',

  StatisticsScreen: 'StatisticsNavigation',

  ToolsScreen: 'ToolsNavigation',
  ToolsOptionsScreen: 'ToolsNavigation',
  DownloaderToolScreen: 'ToolsNavigation',
  DownloadedMediaScreen: 'ToolsNavigation',
  BoldItalicToolScreen: 'ToolsNavigation',
  CharacterCounterToolScreen: 'ToolsNavigation',
  AIOptionsScreen: 'ToolsNavigation',
  TitleResultsScreen: 'ToolsNavigation',
  ParagraphResultsScreen: 'ToolsNavigation',
};

const isInner = (name: string): name is keyof typeof parentOf => name in parentOf;

/**
 * The library finds a route only in the navigators around the caller. Any other is opened through its parent, which may
 * need a parent in turn, so that every route opens by its name from anywhere.
 */
export function openThroughParent(action: NavigationAction) {
  if (action.type !== 'NAVIGATE') return;
  const { name, params } = action.payload as { name: string; params?: object };
  if (!isInner(name)) return;

  const parent = parentOf[name];
  // `initial: false` puts a stack's first screen beneath the target, which these two would reopen at each remount.
  const initial = parent === 'RootNavigation' || parent === 'MainTabNavigation';
  navigationRef.dispatch(CommonActions.navigate(parent, { screen: name, params, initial }));
}
