import type { NavigatorScreenParams } from '@react-navigation/native';

/** The query of a connect link. It is sent on to the service as it is. */
export type ConnectParams = { type?: string; code?: string; scope?: string; state?: string; follow?: string };

export type AccountsStackRoutes = {
  SelectAccountProviderScreen: undefined;
  AddNewAccountScreen: ConnectParams;
};

/** In the app's root stack. */
export type AccountsRoutes = {
  AccountsNavigation: NavigatorScreenParams<AccountsStackRoutes> | undefined;
  AccountReauthorization: { accountId?: string; code?: string; scope?: string; state?: string; instagram_api?: string };
  SocialAccountSettingsNavigation: undefined;
  ConnectThreadsScreen: undefined;
};
