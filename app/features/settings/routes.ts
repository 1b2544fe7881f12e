import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TwoFactorRoutes } from '@/features/auth';

export type SettingsStackRoutes = TwoFactorRoutes & {
  SettingsScreen: undefined;
  ChangeTimezoneScreen: undefined;
};

/** In the app's root stack. */
export type SettingsRoutes = {
  CrispChatScreen: undefined;
  SettingsNavigation: NavigatorScreenParams<SettingsStackRoutes> | undefined;
};
