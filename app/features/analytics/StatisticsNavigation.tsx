import { NotificationHeaderIcon } from '@/features/notifications';
import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { StatisticsStackRoutes } from './routes';

const routes: RouteTable<StatisticsStackRoutes> = {
  StatisticsScreen: {
    screen: lazyScreen(async () => (await import('./screens/StatisticsScreen')).StatisticsScreen),
    title: AppStrings.NAVIGATION_ANALYTICS,
    options: { headerRight: () => <NotificationHeaderIcon /> },
  },
};

export function StatisticsNavigation() {
  return <RouteStack routes={routes} />;
}
