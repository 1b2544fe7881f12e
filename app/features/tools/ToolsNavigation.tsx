import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { ToolsStackRoutes } from './routes';

const routes: RouteTable<ToolsStackRoutes> = {
  ToolsScreen: {
    screen: lazyScreen(async () => (await import('./screens/ToolsScreen')).ToolsScreen),
    title: AppStrings.NAVIGATION_FREE_TOOLS,
  },
  DownloaderToolScreen: {
    screen: lazyScreen(async () => (await import('./screens/DownloaderToolScreen')).DownloaderToolScreen),
    title: AppStrings.NAVIGATION_FREE_MEDIA_DOWNLOADER,
  },
};

export function ToolsNavigation() {
  return <RouteStack routes={routes} />;
}
