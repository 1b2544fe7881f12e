import { NotificationHeaderIcon } from '@/features/notifications';
import { lazyScreen, OpenDrawerButton, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { ExploreStackRoutes } from './routes';

const routes: RouteTable<ExploreStackRoutes> = {
  ExploreScreen: {
    screen: lazyScreen(async () => (await import('./screens/ExploreScreen')).ExploreScreen),
    title: AppStrings.NAVIGATION_EXPLORE,
    options: { headerLeft: () => <OpenDrawerButton />, headerRight: () => <NotificationHeaderIcon /> },
  },
};

export function ExploreNavigation() {
  return <RouteStack routes={routes} />;
}
