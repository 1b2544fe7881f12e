import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TwoFactorRoutes } from '@/features/auth';
import type { NotificationChannel, NotificationSettingsSection } from './notifications/notificationSettings';

export type SettingsStackRoutes = TwoFactorRoutes & {
  SettingsScreen: undefined;
  AccountScreen: undefined;
  BonusScreen: undefined;
  ChangePasswordScreen: undefined;
  ChangeEmailScreen: undefined;
  LanguageScreen: undefined;
  ChangeTimezoneScreen: undefined;
  IntegrationsScreen: undefined;
  AppearanceScreen: undefined;
  NotificationSettingsScreen: {
    type: NotificationChannel;
    sections: readonly NotificationSettingsSection[];
    /** Translated. */
    title: string;
  };
};

/** In the app's root stack. */
export type SettingsRoutes = {
  CrispChatScreen: undefined;
  SettingsNavigation: NavigatorScreenParams<SettingsStackRoutes> | undefined;
};
