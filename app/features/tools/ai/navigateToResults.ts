import type { AiResults } from '@/foundation/records';
import type { RouteProps } from '@/kit';
import type { AiToolType } from '../catalogue/tools';

const resultScreens: Record<AiToolType, 'TitleResultsScreen' | 'ParagraphResultsScreen'> = {
  username_generator: 'TitleResultsScreen',
  hashtag_generator: 'TitleResultsScreen',
  title_generator: 'TitleResultsScreen',
  bio_generator: 'ParagraphResultsScreen',
  caption_generator: 'ParagraphResultsScreen',
  post_generator: 'ParagraphResultsScreen',
  emoji_translator: 'ParagraphResultsScreen',
};

export function navigateToResults(
  type: AiToolType,
  navigation: RouteProps<'AIOptionsScreen'>['navigation'],
  body: AiResults | undefined,
) {
  navigation.navigate(resultScreens[type], { text: body?.text });
}
