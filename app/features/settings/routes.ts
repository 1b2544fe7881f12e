import type { NavigatorScreenParams } from '@react-navigation/native';

export type SettingsStackRoutes = {
  SettingsScreen: undefined;
  ChangeTimezoneScreen: undefined;
};

/** In the app's root stack. */
export type SettingsRoutes = {
  CrispChatScreen: undefined;
  SettingsNavigation: NavigatorScreenParams<SettingsStackRoutes> | undefined;
};
