import { twoFactorRoutes } from '@/features/auth';
import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { SettingsStackRoutes } from './routes';

const routes: RouteTable<SettingsStackRoutes> = {
  SettingsScreen: {
    screen: lazyScreen(async () => (await import('./screens/SettingsScreen')).SettingsScreen),
    title: AppStrings.NAVIGATION_ACCOUNT_SETTINGS,
  },
  AccountScreen: {
    screen: lazyScreen(async () => (await import('./screens/AccountScreen')).AccountScreen),
    title: AppStrings.NAVIGATION_ACCOUNT,
  },
  BonusScreen: {
    screen: lazyScreen(async () => (await import('./screens/BonusScreen')).BonusScreen),
    title: AppStrings.NAVIGATION_BONUS,
  },
  ChangePasswordScreen: {
    screen: lazyScreen(async () => (await import('./screens/ChangePasswordScreen')).ChangePasswordScreen),
    title: AppStrings.NAVIGATION_CHANGE_PASSWORD,
  },
  ChangeEmailScreen: {
    screen: lazyScreen(async () => (await import('./screens/ChangeEmailScreen')).ChangeEmailScreen),
    title: AppStrings.NAVIGATION_CHANGE_EMAIL,
  },
  LanguageScreen: {
    screen: lazyScreen(async () => (await import('./screens/LanguageScreen')).LanguageScreen),
    title: AppStrings.NAVIGATION_LANGUAGE,
  },
  ChangeTimezoneScreen: {
    screen: lazyScreen(async () => (await import('./screens/ChangeTimezoneScreen')).ChangeTimezoneScreen),
    title: AppStrings.NAVIGATION_TIME_SETTINGS,
  },
  IntegrationsScreen: {
    screen: lazyScreen(async () => (await import('./screens/IntegrationsScreen')).IntegrationsScreen),
    title: AppStrings.NAVIGATION_INTEGRATIONS,
  },
  ...twoFactorRoutes,
  AppearanceScreen: {
    screen: lazyScreen(async () => (await import('./screens/AppearanceScreen')).AppearanceScreen),
    title: AppStrings.NAVIGATION_APPEARANCE,
  },
  NotificationSettingsScreen: {
    screen: lazyScreen(async () => (await import('./screens/NotificationSettingsScreen')).NotificationSettingsScreen),
    title: '',
  },
};

export function SettingsNavigation() {
  return <RouteStack routes={routes} />;
}
