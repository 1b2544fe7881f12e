import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { clearMentions, getMentions, MentionSuggestion } from '@/features/text-editor';
import type { Provider, UserTag } from '@/foundation/records';
import { useServiceSearch } from '../useServiceSearch';
import { SuggestingField } from './SuggestingField';
import type { TaggingTab } from './tagging';
import type { Point } from './tagRules';

interface Props {
  tab: TaggingTab;
  provider: Provider;
  currentTag: Point | undefined;
  onTagAdd: (user: UserTag) => void;
  onDropTag: () => void;
}

/** Finds the account to tag. Instagram also takes a name as it was typed. */
export function TagInput({ tab, provider, currentTag, onTagAdd, onDropTag }: Props) {
  const dispatch = useAppDispatch();
  const search = useServiceSearch({ delay: 400, ask: term => dispatch(getMentions(term, provider, false)) });
  const { results = [] } = search;

  useEffect(() => () => void dispatch(clearMentions()), [dispatch]);

  const onAddTag = (user: UserTag) => {
    search.setText('');
    Keyboard.dismiss();
    onTagAdd(user);
  };

  const submit = (text: string) => {
    if (text.trim() === '') onDropTag();
    else if (provider === 'instagram') onAddTag({ username: text });
  };

  return (
    <SuggestingField
      tab={tab}
      currentTag={currentTag}
      value={search.text}
      isLoading={search.isSearching}
      onChangeText={search.setText}
      onSubmitEditing={submit}
    >
      {results.length > 0 &&
        results.map(mention => (
          <MentionSuggestion key={mention.id} mention={mention} provider={provider} suggestionPress={onAddTag} />
        ))}
    </SuggestingField>
  );
}
