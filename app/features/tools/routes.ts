import type { NavigatorScreenParams } from '@react-navigation/native';

export type ToolsStackRoutes = {
  ToolsScreen: undefined;
  DownloaderToolScreen: { initialUrl?: string } | undefined;
};

/** In the app's root stack. */
export type ToolsRoutes = {
  ToolsNavigation: NavigatorScreenParams<ToolsStackRoutes> | undefined;
};
