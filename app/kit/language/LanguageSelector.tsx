import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { chooseLanguage } from '@/core/actions/language';
import { useAppDispatch } from '@/core/hooks';
import { Flag } from '@/foundation/icons';
import { supportedLanguages } from '@/foundation/tables/interfaceLanguages';
import { radii } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ContextMenu } from '../menus/ContextMenu';
import { ContextMenuList } from '../menus/ContextMenuList';
import { Dropdown } from '../menus/Dropdown';
import { LanguageItem } from './LanguageItem';

interface Props {
  /** The current language's flag in place of a form field. */
  flagTrigger?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Switches the interface's language, and saves it for a user who is signed in. */
export function LanguageSelector({ flagTrigger, style }: Props) {
  const dispatch = useAppDispatch();
  const { translate, language } = useTranslation();
  const label = translate(AppStrings.SETTINGS_LANGUAGE);
  const name = supportedLanguages.find(entry => entry.locale === language)?.name;

  const list = (
    <ContextMenuList
      items={supportedLanguages}
      isTall
      renderItem={entry => <LanguageItem language={entry} />}
      isSelected={entry => entry.locale === language}
      onSelect={entry => void dispatch(chooseLanguage(entry))}
    />
  );

  return flagTrigger ? (
    <ContextMenu
      label={`${label}: ${translate(name)}`}
      trigger={<Flag language={language} size={34} />}
      triggerStyle={[styles.flag, style]}
    >
      {list}
    </ContextMenu>
  ) : (
    <Dropdown mode="outlined" label={label} value={name} dropdown={list} style={style} />
  );
}

const styles = StyleSheet.create({ flag: { alignSelf: 'flex-end', borderRadius: radii.round } });
