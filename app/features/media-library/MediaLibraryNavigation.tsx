import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { MediaLibraryStackRoutes } from './routes';

const routes: RouteTable<MediaLibraryStackRoutes> = {
  MediaLibraryScreen: {
    screen: lazyScreen(async () => (await import('./screens/MediaLibraryScreen')).MediaLibraryScreen),
    title: AppStrings.NAVIGATION_MEDIA_LIBRARY,
  },
};

export function MediaLibraryNavigation() {
  return <RouteStack routes={routes} />;
}
