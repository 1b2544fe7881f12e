import { twoFactorRoutes } from '@/features/auth';
import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { SettingsStackRoutes } from './routes';

const routes: RouteTable<SettingsStackRoutes> = {
  SettingsScreen: {
    screen: lazyScreen(async () => (await import('./screens/SettingsScreen')).SettingsScreen),
    title: AppStrings.NAVIGATION_SETTINGS,
  },
  ChangeTimezoneScreen: {
    screen: lazyScreen(async () => (await import('./screens/ChangeTimezoneScreen')).ChangeTimezoneScreen),
    title: AppStrings.NAVIGATION_TIME_SETTINGS,
  },
  ...twoFactorRoutes,
};

export function SettingsNavigation() {
  return <RouteStack routes={routes} />;
}
