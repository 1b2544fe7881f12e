import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { getEditedVersion } from '@/features/composer-state';
import { flushEditors, useAISheets } from '@/features/text-editor';
import { showError } from '@/foundation/banners';
import { translate } from '@/i18n';
import { useOverlay } from '@/kit';
import { canAddLocation } from './canAddLocation';
import { refusalOf, type OptionName } from './options';

/** Whether the option can be used. If not, an error says why. */
const mayUse =
  (name: OptionName): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const { newPost } = getState();
    if (name === 'location') return canAddLocation(newPost.selectedProviders, translate);
    const refusal = refusalOf(name, newPost);
    if (refusal) showError(translate(refusal));
    return !refusal;
  };

const readText = (): AppThunk<string> => (_dispatch, getState) => getEditedVersion(getState()).text ?? '';

export type Options = ReturnType<typeof useOptions>;

/** Opens the screen, sheet or pop-up of an option. */
export function useOptions() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const ai = useAISheets({ readText: () => dispatch(readText()) });
  const sheet = useOverlay<OptionName>();

  function onActionSelected(name: OptionName) {
    flushEditors();
    if (!dispatch(mayUse(name))) return;
    if (name === 'autoShare') navigation.navigate('AutoShareScreen');
    else if (name === 'followUpComments') navigation.navigate('FollowUpCommentsScreen');
    else if (name === 'aiAssist') ai.open();
    else sheet.open(name);
  }

  return {
    onActionSelected,
    ai,
    hide: sheet.hide,
    /** For the sheet or pop-up of that option. */
    propsOf: (name: OptionName) => ({ ...sheet.props, isVisible: sheet.isVisible && sheet.value === name }),
  };
}
