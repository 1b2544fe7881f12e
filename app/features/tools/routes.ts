import type { NavigatorScreenParams } from '@react-navigation/native';
import type { SavedMedia } from '@/device/types';
import type { AiResults } from '@/foundation/records';
import type { TextKey } from '@/i18n';
import type { AiToolType } from './catalogue/tools';

export type ToolsStackRoutes = {
  ToolsScreen: undefined;
  ToolsOptionsScreen: { type: 'text' | 'ai' } | undefined;
  DownloaderToolScreen: { initialUrl?: string } | undefined;
  DownloadedMediaScreen: { media: SavedMedia[] };
  BoldItalicToolScreen: undefined;
  CharacterCounterToolScreen: undefined;
  AIOptionsScreen: { type: AiToolType; title: TextKey };
  TitleResultsScreen: AiResults | undefined;
  ParagraphResultsScreen: AiResults | undefined;
};

/** In the app's root stack. */
export type ToolsRoutes = {
  ToolsNavigation: NavigatorScreenParams<ToolsStackRoutes> | undefined;
};
