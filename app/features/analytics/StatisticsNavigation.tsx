import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { StatisticsStackRoutes } from './routes';

const routes: RouteTable<StatisticsStackRoutes> = {
  StatisticsScreen: lazyRoute(() => import('./tab/StatisticsScreen'), AppStrings.NAVIGATION_ANALYTICS),
};

export function StatisticsNavigation() {
  return <RouteStack routes={routes} />;
}
