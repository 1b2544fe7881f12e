import { showError } from '@/foundation/banners';
import type { SupportedLanguage } from '@/foundation/tables/interfaceLanguages';
import { AppStrings, changeLanguage, translate } from '@/i18n';
import { succeeded } from '../request';
import type { AppThunk } from '../store/types';
import { setRemount, updateUserSettings } from './profile';

let newestChoice = 0;

/** A save that fails shows nothing: the language stays until the next profile brings the old one back. */
export const chooseLanguage =
  ({ locale, key }: SupportedLanguage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const choice = ++newestChoice;
    const hasSwitched = await changeLanguage(locale);
    if (choice !== newestChoice) return;
    if (!hasSwitched) return showError(translate(AppStrings.APP_CHECK_CONNECTION));

    if (!getState().auth.isSignedIn) return;
    if (succeeded(await dispatch(updateUserSettings({ language: key })))) dispatch(setRemount(true));
  };
