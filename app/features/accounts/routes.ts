import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Account, Id } from '@/foundation/records';

/** The query of a connect link. It is sent on to the service as it is. */
export type ConnectParams = { type?: string; code?: string; scope?: string; state?: string; follow?: string };

export type AccountsStackRoutes = {
  SelectAccountProviderScreen: undefined;
  AddNewAccountScreen: ConnectParams;
  AccountsScreen: undefined;
  AccountProfileScreen: { account: Account };
  WordPressConnectorScreen: undefined;
};

/** All work on the store's `chosenAccount`. */
export type SocialAccountSettingsStackRoutes = {
  AccountSettingsScreen: undefined;
  SocialAccountSettingsScreen: undefined;
  SyncScreen: undefined;
  DuplicateSettingsScreen: undefined;
  MoveToAnotherWorkspaceScreen: undefined;
  MemberSettingsScreen: undefined;
  PinterestDefaultBoardScreen: undefined;
  WordpressPostingAsScreen: undefined;
  DefaultLocationScreen: undefined;
};

/** In the app's root stack. */
export type AccountsRoutes = {
  AccountsNavigation: NavigatorScreenParams<AccountsStackRoutes> | undefined;
  AccountReauthorization: {
    accountId?: string;
    code?: string;
    scope?: string;
    state?: string;
    instagram_api?: string;
    /** The account's, where it is known. */
    workspaceId?: Id;
  };
  SocialAccountSettingsNavigation: NavigatorScreenParams<SocialAccountSettingsStackRoutes> | undefined;
  ConnectThreadsScreen: undefined;
};
