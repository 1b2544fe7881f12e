import { NotificationHeaderIcon } from '@/features/notifications';
import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { MediaLibraryStackRoutes } from './routes';
import { useMediaLabels } from './useMediaLabels';

const routes: RouteTable<MediaLibraryStackRoutes> = {
  MediaLibraryScreen: {
    screen: lazyScreen(async () => (await import('./screens/MediaLibraryScreen')).MediaLibraryScreen),
    title: AppStrings.NAVIGATION_MEDIA_LIBRARY,
    options: { headerRight: () => <NotificationHeaderIcon /> },
  },
};

export function MediaLibraryNavigation() {
  useMediaLabels();
  return <RouteStack routes={routes} />;
}
