import { NotificationHeaderIcon } from '@/features/notifications';
import { AppStrings } from '@/i18n';
import { lazyRoute, lazyScreen, OpenDrawerButton, RouteStack, type RouteTable } from '@/kit';
import type { HomeStackRoutes } from './routes';

/** The launch preloads it. */
export const HomeScreen = lazyScreen(() => import('./dashboard/HomeScreen'));

const routes: RouteTable<HomeStackRoutes> = {
  HomeScreen: {
    screen: HomeScreen,
    title: AppStrings.NAVIGATION_HOME,
    options: { headerLeft: () => <OpenDrawerButton />, headerRight: () => <NotificationHeaderIcon /> },
  },
  DraftsScreen: lazyRoute(() => import('./drafts/DraftsScreen'), AppStrings.NAVIGATION_ALL_DRAFTS),
};

export function HomeNavigation() {
  return <RouteStack routes={routes} />;
}
