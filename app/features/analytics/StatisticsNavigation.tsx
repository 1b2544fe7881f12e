import { NotificationHeaderIcon } from '@/features/notifications';
import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { StatisticsStackRoutes } from './routes';

const routes: RouteTable<StatisticsStackRoutes> = {
  StatisticsScreen: lazyRoute(() => import('./screens/StatisticsScreen'), AppStrings.NAVIGATION_ANALYTICS, {
    options: { headerRight: () => <NotificationHeaderIcon /> },
  }),
};

export function StatisticsNavigation() {
  return <RouteStack routes={routes} />;
}
