import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getEditedVersion, newPostUpdateDetail } from '@/features/composer-state';
import { AppStrings, useTranslation } from '@/i18n';
import { ContextMenu } from '@/kit';
import { AccessoryItem } from './AccessoryItem';
import { firstLanguage } from './accessoryRules';
import { LanguageList } from './LanguageList';

/** Shows the language of the edited version. */
export function LanguageChip() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const stored = useAppSelector(state => getEditedVersion(state).details?.language);
  const first = useAppSelector(state => firstLanguage(state.newPost));
  const language = stored || first;

  return (
    <ContextMenu
      label={`${translate(AppStrings.NEW_POST_LANGUAGE)}: ${language.toUpperCase()}`}
      trigger={<AccessoryItem title={AppStrings.NEW_POST_LANGUAGE} letters={language.toUpperCase()} />}
    >
      <LanguageList
        chosenId={language.toLowerCase()}
        onSelect={({ id }) => dispatch(newPostUpdateDetail('language', id))}
      />
    </ContextMenu>
  );
}
