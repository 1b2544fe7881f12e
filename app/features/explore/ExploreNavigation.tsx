import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { ExploreStackRoutes } from './routes';

const routes: RouteTable<ExploreStackRoutes> = {
  ExploreScreen: {
    screen: lazyScreen(async () => (await import('./screens/ExploreScreen')).ExploreScreen),
    title: AppStrings.NAVIGATION_EXPLORE,
  },
};

export function ExploreNavigation() {
  return <RouteStack routes={routes} />;
}
