import { NotificationHeaderIcon } from '@/features/notifications';
import { lazyScreen, OpenDrawerButton, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { HomeStackRoutes } from './routes';

/** The launch preloads it. */
export const HomeScreen = lazyScreen(async () => (await import('./screens/HomeScreen')).HomeScreen);

const routes: RouteTable<HomeStackRoutes> = {
  HomeScreen: {
    screen: HomeScreen,
    title: AppStrings.NAVIGATION_HOME,
    options: { headerLeft: () => <OpenDrawerButton />, headerRight: () => <NotificationHeaderIcon /> },
  },
  DraftsScreen: {
    screen: lazyScreen(async () => (await import('./screens/DraftsScreen')).DraftsScreen),
    title: AppStrings.NAVIGATION_ALL_DRAFTS,
  },
};

export function HomeNavigation() {
  return <RouteStack routes={routes} />;
}
