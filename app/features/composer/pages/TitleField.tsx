import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateTitle } from '@/features/composer-state';
import type { Provider } from '@/foundation/records';
import { charLimit } from '@/foundation/tables/limits';
import { textTraits } from '@/foundation/tables/networkTraits';
import { AppStrings } from '@/i18n';
import { TextInput } from '@/kit';

/** A spoiler can't stand beside a link card. */
export function TitleField({ provider, style }: { provider: Provider; style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const isSpoiler = textTraits[provider]?.titles === 'spoiler';
  const title = useAppSelector(state => {
    const version = getVersion(state, provider);
    return isSpoiler && version.link ? '' : version.title;
  });

  return (
    <TextInput
      placeholder={isSpoiler ? AppStrings.NEW_POST_ADD_A_SPOILER_OR_WARNING : AppStrings.NEW_POST_TITLE}
      value={title}
      onChangeText={text => dispatch(newPostUpdateTitle(text))}
      charactersLimit={charLimit().general}
      style={style}
    />
  );
}
