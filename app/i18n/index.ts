export { changeLanguage, currentLanguage, translate, type Translate } from './currentLanguage';
export { AppStrings, composedKey, translateName, type TextKey } from './keys';
export type { Language } from './languages';
export { localisationSetup } from './localisationSetup';
export { LocalizedText, MAX_FONT_SCALE } from './LocalizedText';
export { monthNames } from './monthNames';
export { richText, type TextValues } from './texts';
export { useTranslation } from './useTranslation';
