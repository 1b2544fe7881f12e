import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { MediaLibraryStackRoutes } from './routes';

const routes: RouteTable<MediaLibraryStackRoutes> = {
  MediaLibraryScreen: lazyRoute(() => import('./library/MediaLibraryScreen'), AppStrings.NAVIGATION_MEDIA_LIBRARY),
};

export function MediaLibraryNavigation() {
  return <RouteStack routes={routes} />;
}
