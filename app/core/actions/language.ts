import { showError } from '@/foundation/banners';
import type { SupportedLanguage } from '@/foundation/tables/interfaceLanguages';
import { AppStrings, changeLanguage, translate } from '@/i18n';
import { wentThrough } from '../request';
import type { AppThunk } from '../store/types';
import { setRemount, updateUserSettings } from './profile';

let newestChoice = 0;

/** If the save fails, the new language stays until the next profile brings the old one back. */
export const chooseLanguage =
  ({ locale, key }: SupportedLanguage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const choice = ++newestChoice;
    const hasSwitched = await changeLanguage(locale);
    if (choice !== newestChoice) return;
    if (!hasSwitched) return showError(translate(AppStrings.APP_CHECK_CONNECTION));

    if (!getState().auth.isSignedIn) return;
    const result = await dispatch(updateUserSettings({ language: key }));
    if (wentThrough(result)) dispatch(setRemount(true));
  };
