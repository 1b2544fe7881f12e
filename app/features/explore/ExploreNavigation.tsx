import { NotificationHeaderIcon } from '@/features/notifications';
import { AppStrings } from '@/i18n';
import { lazyRoute, OpenDrawerButton, RouteStack, type RouteTable } from '@/kit';
import type { ExploreStackRoutes } from './routes';

const routes: RouteTable<ExploreStackRoutes> = {
  ExploreScreen: lazyRoute(() => import('./ExploreScreen'), AppStrings.NAVIGATION_EXPLORE, {
    options: { headerLeft: () => <OpenDrawerButton />, headerRight: () => <NotificationHeaderIcon /> },
  }),
};

export function ExploreNavigation() {
  return <RouteStack routes={routes} />;
}
