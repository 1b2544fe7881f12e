import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { ToolsStackRoutes } from './routes';

const results = lazyRoute(() => import('./ai/ResultsScreen'), AppStrings.NAVIGATION_RESULTS);

const routes: RouteTable<ToolsStackRoutes> = {
  ToolsScreen: lazyRoute(() => import('./catalogue/ToolsScreen'), AppStrings.NAVIGATION_FREE_TOOLS),
  ToolsOptionsScreen: lazyRoute(() => import('./catalogue/ToolsOptionsScreen'), AppStrings.NAVIGATION_TOOL_OPTIONS),
  DownloaderToolScreen: lazyRoute(
    () => import('./downloader/DownloaderToolScreen'),
    AppStrings.NAVIGATION_FREE_MEDIA_DOWNLOADER,
  ),
  DownloadedMediaScreen: lazyRoute(
    () => import('./downloads/DownloadedMediaScreen'),
    AppStrings.NAVIGATION_DOWNLOADED_MEDIA,
  ),
  BoldItalicToolScreen: lazyRoute(() => import('./text/BoldItalicToolScreen'), AppStrings.NAVIGATION_BOLD_AND_ITALIC),
  CharacterCounterToolScreen: lazyRoute(
    () => import('./text/CharacterCounterToolScreen'),
    AppStrings.NAVIGATION_CHARACTER_COUNTER,
  ),
  AIOptionsScreen: lazyRoute(() => import('./ai/AIOptionsScreen'), AppStrings.NAVIGATION_AI_OPTIONS),
  TitleResultsScreen: results,
  ParagraphResultsScreen: results,
};

export function ToolsNavigation() {
  return <RouteStack routes={routes} />;
}
