import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { ToolsStackRoutes } from './routes';

const routes: RouteTable<ToolsStackRoutes> = {
  ToolsScreen: lazyRoute(() => import('./screens/ToolsScreen'), AppStrings.NAVIGATION_FREE_TOOLS),
  DownloaderToolScreen: lazyRoute(
    () => import('./screens/DownloaderToolScreen'),
    AppStrings.NAVIGATION_FREE_MEDIA_DOWNLOADER,
  ),
};

export function ToolsNavigation() {
  return <RouteStack routes={routes} />;
}
