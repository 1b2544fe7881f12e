import { useAppDispatch } from '@/core/hooks';
import { LanguageList } from '@/features/composer-media';
import { AISheets, HashtagsScreen, useAISheets, writeWithAI } from '@/features/text-editor';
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
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const ai = useAISheets();
  const hashtags = useOverlay();
  const providers = [account.provider];

  async function onCompleteTextPress() {
    const rest = await dispatch(writeWithAI(readText(), providers, aiMode.complete));
    if (rest) append(rest);
  }

  return (
    <>
      <IconButton
        icon="sparkles"
        color="textMuted"
        label={translate(AppStrings.NEW_POST_AI_ASSIST)}
        onPress={() => ai.open(readText() !== '')}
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
      <AISheets
        sheets={ai}
        providers={providers}
        defaultMode={aiMode.reply}
        onAddToPost={append}
        onCompleteTextPress={onCompleteTextPress}
      />
      <HashtagsScreen {...hashtags.props} selectedAccount={account} addHashtag={append} />
    </>
  );
}
