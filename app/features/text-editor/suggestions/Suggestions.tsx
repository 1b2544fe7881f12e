import { useAppSelector } from '@/core/hooks';
import type { Provider } from '@/foundation/records';
import type { Suggestion } from '@/foundation/text/doc';
import { AppStrings, useTranslation } from '@/i18n';
import type { Trigger } from '../model/trigger';
import { MentionSuggestions } from './MentionSuggestions';
import { ShortcodeSuggestions } from './ShortcodeSuggestions';
import { MentionsDefault } from './SuggestionPanel';

interface Props {
  trigger: Trigger;
  provider?: Provider;
  onSuggestionPress: (suggestion: Suggestion) => void;
}

/** What the editor offers for the reference that is being typed. */
export function Suggestions({ trigger: { kind, keyword }, provider, onSuggestionPress }: Props) {
  if (kind === 'shortcode') {
    return <ShortcodeSuggestions keyword={keyword} provider={provider} onSuggestionPress={onSuggestionPress} />;
  }
  if (provider === 'default') return keyword.includes(' ') ? null : <WhyNoMentions />;
  return provider && <MentionSuggestions keyword={keyword} provider={provider} onSuggestionPress={onSuggestionPress} />;
}

function WhyNoMentions() {
  const { translate } = useTranslation();
  const hasAccounts = useAppSelector(state => state.newPost.selectedAccounts.length > 0);
  const customizing = useAppSelector(state => state.newPost.customizing);

  if (!hasAccounts)
    return <MentionsDefault text={translate(AppStrings.NEW_POST_MENTIONS_CHANNEL_SPECIFIC_SOCIAL_ACCOUNTS)} />;
  return customizing ? null : (
    <MentionsDefault text={translate(AppStrings.NEW_POST_MENTIONS_CHANNEL_SPECIFIC_CUSTOMIZE)} />
  );
}
