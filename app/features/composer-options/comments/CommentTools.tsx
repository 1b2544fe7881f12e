import { LanguageList } from '@/features/composer-media';
import { AISheets, HashtagsScreen, useAISheets } from '@/features/text-editor';
import type { Account } from '@/foundation/records';
import { aiMode } from '@/foundation/tables/composer';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, ContextMenu, IconButton, useOverlay } from '@/kit';

interface Props {
  account: Account;
  /** Includes the last keys, which the editor may not have reported yet. */
  readText: () => string;
  append: (text: string) => void;
  language: string;
  onLanguageChange: (language: string) => void;
}

/** The AI, hashtags and Mastodon's language, with their sheets. */
export function CommentTools({ account, readText, append, language, onLanguageChange }: Props) {
  const { translate } = useTranslation();
  const ai = useAISheets({ readText });
  const hashtags = useOverlay();

  return (
    <>
      <IconButton
        icon="sparkles"
        color="textMuted"
        label={translate(AppStrings.NEW_POST_AI_ASSIST)}
        onPress={ai.open}
      />
      <IconButton
        icon="hash"
        color="textMuted"
        label={translate(AppStrings.NEW_POST_HASHTAGS)}
        onPress={() => hashtags.open()}
      />
      {account.provider === 'mastodon' && (
        <ContextMenu
          label={`${translate(AppStrings.SETTINGS_LANGUAGE)}: ${language.toUpperCase()}`}
          trigger={<Badge noTranslation icon="globe" text={language.toUpperCase()} />}
        >
          <LanguageList chosenId={language} onSelect={({ id }) => onLanguageChange(id)} />
        </ContextMenu>
      )}
      <AISheets sheets={ai} providers={[account.provider]} defaultMode={aiMode.reply} onAddToPost={append} />
      <HashtagsScreen {...hashtags.props} selectedAccount={account} addHashtag={append} />
    </>
  );
}
