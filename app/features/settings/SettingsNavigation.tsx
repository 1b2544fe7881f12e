import { twoFactorRoutes } from '@/features/auth';
import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { SettingsStackRoutes } from './routes';

const routes: RouteTable<SettingsStackRoutes> = {
  SettingsScreen: lazyRoute(() => import('./menu/SettingsScreen'), AppStrings.NAVIGATION_ACCOUNT_SETTINGS),
  AccountScreen: lazyRoute(() => import('./account/AccountScreen'), AppStrings.NAVIGATION_ACCOUNT),
  BonusScreen: lazyRoute(() => import('./rewards/BonusScreen'), AppStrings.NAVIGATION_BONUS),
  ChangePasswordScreen: lazyRoute(
    () => import('./account/ChangePasswordScreen'),
    AppStrings.NAVIGATION_CHANGE_PASSWORD,
  ),
  ChangeEmailScreen: lazyRoute(() => import('./account/ChangeEmailScreen'), AppStrings.NAVIGATION_CHANGE_EMAIL),
  LanguageScreen: lazyRoute(() => import('./account/LanguageScreen'), AppStrings.NAVIGATION_LANGUAGE),
  ChangeTimezoneScreen: lazyRoute(() => import('./account/ChangeTimezoneScreen'), AppStrings.NAVIGATION_TIME_SETTINGS),
  IntegrationsScreen: lazyRoute(() => import('./integrations/IntegrationsScreen'), AppStrings.NAVIGATION_INTEGRATIONS),
  ...twoFactorRoutes,
  AppearanceScreen: lazyRoute(() => import('./account/AppearanceScreen'), AppStrings.NAVIGATION_APPEARANCE),
  NotificationSettingsScreen: lazyRoute(() => import('./notifications/NotificationSettingsScreen'), ''),
};

export function SettingsNavigation() {
  return <RouteStack routes={routes} />;
}
