import { twoFactorRoutes } from '@/features/auth';
import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { SettingsStackRoutes } from './routes';

const routes: RouteTable<SettingsStackRoutes> = {
  SettingsScreen: lazyRoute(() => import('./screens/SettingsScreen'), AppStrings.NAVIGATION_ACCOUNT_SETTINGS),
  AccountScreen: lazyRoute(() => import('./screens/AccountScreen'), AppStrings.NAVIGATION_ACCOUNT),
  BonusScreen: lazyRoute(() => import('./screens/BonusScreen'), AppStrings.NAVIGATION_BONUS),
  ChangePasswordScreen: lazyRoute(
    () => import('./screens/ChangePasswordScreen'),
    AppStrings.NAVIGATION_CHANGE_PASSWORD,
  ),
  ChangeEmailScreen: lazyRoute(() => import('./screens/ChangeEmailScreen'), AppStrings.NAVIGATION_CHANGE_EMAIL),
  LanguageScreen: lazyRoute(() => import('./screens/LanguageScreen'), AppStrings.NAVIGATION_LANGUAGE),
  ChangeTimezoneScreen: lazyRoute(() => import('./screens/ChangeTimezoneScreen'), AppStrings.NAVIGATION_TIME_SETTINGS),
  IntegrationsScreen: lazyRoute(() => import('./screens/IntegrationsScreen'), AppStrings.NAVIGATION_INTEGRATIONS),
  ...twoFactorRoutes,
  AppearanceScreen: lazyRoute(() => import('./screens/AppearanceScreen'), AppStrings.NAVIGATION_APPEARANCE),
  NotificationSettingsScreen: lazyRoute(() => import('./screens/NotificationSettingsScreen'), ''),
};

export function SettingsNavigation() {
  return <RouteStack routes={routes} />;
}
