import { NotificationHeaderIcon } from '@/features/notifications';
import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { MediaLibraryStackRoutes } from './routes';
import { useMediaLabels } from './useMediaLabels';

const routes: RouteTable<MediaLibraryStackRoutes> = {
  MediaLibraryScreen: lazyRoute(() => import('./screens/MediaLibraryScreen'), AppStrings.NAVIGATION_MEDIA_LIBRARY, {
    options: { headerRight: () => <NotificationHeaderIcon /> },
  }),
};

export function MediaLibraryNavigation() {
  useMediaLabels();
  return <RouteStack routes={routes} />;
}
