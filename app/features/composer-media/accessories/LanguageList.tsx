import { ContextMenuList, Text } from '@/kit';
import { languages, type PostLanguage } from '../networks/postLanguages';

interface Props {
  chosenId: string | undefined;
  onSelect: (language: PostLanguage) => void;
}

/** The content of the menu in which the language of a post or a comment is chosen. */
export function LanguageList({ chosenId, onSelect }: Props) {
  return (
    <ContextMenuList
      hasSearch
      isTall
      items={languages}
      isSelected={({ id }) => id === chosenId}
      onSelect={language => onSelect(language)}
      renderItem={({ common, native }) => (
        <Text variant="body" numberOfLines={1}>
          {common}
          {native ? <Text color="textMuted">{` (${native})`}</Text> : null}
        </Text>
      )}
    />
  );
}
