import { isAndroid } from '@/device/platform';
import type { Palette } from '@/foundation/theme';
import { AppStrings, type TextKey } from '@/i18n';

/** Also the names under which the service configures each tool's form. */
export const aiToolTypes = {
  username_generator: 'username_generator',
  bio_generator: 'bio_generator',
  emoji_translator: 'emoji_translator',
  caption_generator: 'caption_generator',
  title_generator: 'title_generator',
  post_generator: 'post_generator',
  hashtag_generator: 'hashtag_generator',
} as const;

export type AiToolType = keyof typeof aiToolTypes;

/** The route that a card opens, and the `type` that it hands over. That also names the card's picture. */
type Target =
  | { screeName: 'DownloaderToolScreen'; type: 'downloader' }
  | { screeName: 'ToolsOptionsScreen'; type: 'text' | 'ai' }
  | { screeName: 'BoldItalicToolScreen'; type: 'boldItalic' }
  | { screeName: 'CharacterCounterToolScreen'; type: 'characterCounter' }
  | { screeName: 'AIOptionsScreen'; type: AiToolType };

export type ToolCard = Target & {
  title: TextKey;
  shortTitle: TextKey;
  /** The colour of the chip that holds the title. */
  titleBackground: string;
  description: TextKey;
};

export function freeTools(palette: Palette): ToolCard[] {
  const downloader: ToolCard = {
    title: AppStrings.TOOLS_FREE_SOCIAL_MEDIA_DOWNLOADER,
    shortTitle: AppStrings.TOOLS_DOWNLOADER,
    titleBackground: palette.blue100,
    description: AppStrings.TOOLS_DOWNLOADER_DESCRIPTION,
    screeName: 'DownloaderToolScreen',
    type: 'downloader',
  };
  return [
    ...(isAndroid ? [downloader] : []),
    {
      title: AppStrings.TOOLS_TEXT_TOOLS,
      shortTitle: AppStrings.TOOLS_TEXT_TOOLS,
      titleBackground: palette.yellow400,
      description: AppStrings.TOOLS_TEXT_TOOLS_DESCRIPTION,
      screeName: 'ToolsOptionsScreen',
      type: 'text',
    },
    {
      title: AppStrings.TOOLS_AI_TOOLS,
      shortTitle: AppStrings.TOOLS_AI_TOOLS,
      titleBackground: '#EBABFF',
      description: AppStrings.TOOLS_AI_TOOLS_DESCRIPTION,
      screeName: 'ToolsOptionsScreen',
      type: 'ai',
    },
  ];
}

export const textTools: (palette: Palette) => ToolCard[] = () => [
  {
    title: AppStrings.TOOLS_BOLD_AND_ITALIC_TEXT_GENERATOR,
    shortTitle: AppStrings.TOOLS_BOLD_AND_ITALIC,
    titleBackground: '#FF9494',
    description: AppStrings.TOOLS_BOLD_AND_ITALIC_DESCRIPTION,
    screeName: 'BoldItalicToolScreen',
    type: 'boldItalic',
  },
  {
    title: AppStrings.TOOLS_CHARACTER_COUNTER,
    shortTitle: AppStrings.TOOLS_CHARACTER_COUNTER,
    titleBackground: '#00C2FF',
    description: AppStrings.TOOLS_CHARACTER_COUNTER_DESCRIPTION,
    screeName: 'CharacterCounterToolScreen',
    type: 'characterCounter',
  },
];

const aiTool = (type: AiToolType, titleBackground: string): ToolCard => ({
  title: `tools.${type}`,
  shortTitle: `tools.${type}`,
  titleBackground,
  description: `tools.${type}_description`,
  screeName: 'AIOptionsScreen',
  type,
});

export const aiTools = (palette: Palette): ToolCard[] => [
  aiTool('username_generator', '#00CE59'),
  aiTool('bio_generator', '#F6BBD6'),
  aiTool('caption_generator', palette.gray100),
  aiTool('post_generator', palette.gray100),
  aiTool('title_generator', palette.gray100),
  aiTool('hashtag_generator', '#00C1B8'),
  aiTool('emoji_translator', '#FEEBAE'),
];
