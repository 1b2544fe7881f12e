import { useSyncExternalStore } from 'react';

import { currentTranslation, onLanguageChange, type Translation } from './currentLanguage';

/** The current language and its `translate`. The component is drawn again when the language changes. */
export function useTranslation(): Translation {
  return useSyncExternalStore(onLanguageChange, currentTranslation);
}
