import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { failed, firstError, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import { helpArticles } from '@/foundation/config';
import type { Provider } from '@/foundation/records';
import { providersSupportingMentions } from '@/foundation/tables/networks';
import type { Suggestion } from '@/foundation/text/doc';
import { AppStrings, LocalizedText } from '@/i18n';
import { openLink, Text, useSearch } from '@/kit';
import { clearMentions, getMentions } from './actions';
import { MentionSuggestion } from './MentionSuggestion';
import { mentionFor, mentionsByHandle } from './rules';
import { MentionsDefault, SuggestionPanel } from './SuggestionPanel';

const SEARCH_DELAY = 1000;

interface Props {
  keyword: string;
  provider: Provider;
  onSuggestionPress: (suggestion: Suggestion) => void;
}

/** The accounts that the network finds for a keyword. */
export function MentionSuggestions(props: Props) {
  const { keyword, provider } = props;
  if (!keyword || !providersSupportingMentions.includes(provider)) return null;
  if (mentionsByHandle(provider) && keyword.includes(' ')) return null;
  return <Search key={provider} {...props} keyword={keyword.trim()} />;
}

// Shows the answer to its own question, not the slice's: several pages of a post can each have a list open.
function Search({ keyword, provider, onSuggestionPress }: Props) {
  const dispatch = useAppDispatch();
  const { text, setText, answer, isSearching } = useSearch({
    delay: SEARCH_DELAY,
    ask: term => dispatch(getMentions(term, provider)),
  });

  const search = useEffectEvent(setText);
  useEffect(() => search(keyword), [keyword]);
  useEffect(() => () => void dispatch(clearMentions()), [dispatch]);
  useEffect(() => {
    if (failed(answer)) showError(firstError(answer));
  }, [answer]);

  if (isSearching || text !== keyword) return <SuggestionPanel loading />;
  if (!succeeded(answer)) return null;
  const mentions = answer.payload.data;
  if (mentions.length === 0) return provider === 'instagram' ? null : <NoResults />;
  return (
    <SuggestionPanel>
      {mentions.map(mention => (
        <MentionSuggestion
          key={mention.id}
          mention={mention}
          provider={provider}
          suggestionPress={() => onSuggestionPress(mentionFor(provider, mention))}
        />
      ))}
    </SuggestionPanel>
  );
}

function NoResults() {
  const blued = <Text role="link" color="link" onPress={() => openLink(helpArticles.mentions)} />;
  return (
    <MentionsDefault
      text={<LocalizedText textKey={AppStrings.NEW_POST_NO_RESULTS_CLICK_TO_LEARN_MORE} components={{ blued }} />}
    />
  );
}
