import { AppStrings, type Language, type TextKey } from '@/i18n';

export interface SupportedLanguage {
  name: TextKey;
  /** The form that texts, dates and `Flag` go by. */
  locale: Language;
  /** The form that the service stores and is sent. */
  key: string;
}

export const supportedLanguages: readonly SupportedLanguage[] = [
  { name: AppStrings.LANGUAGES_ENGLISH, locale: 'en', key: 'en_US' },
  { name: AppStrings.LANGUAGES_ITALIAN, locale: 'it', key: 'it_IT' },
  { name: AppStrings.LANGUAGES_FRENCH, locale: 'fr', key: 'fr_FR' },
  { name: AppStrings.LANGUAGES_GERMAN, locale: 'de', key: 'de_DE' },
  { name: AppStrings.LANGUAGES_SPANISH, locale: 'es', key: 'es_ES' },
];

export const keyOfLocale = (locale: string) => supportedLanguages.find(entry => entry.locale === locale)?.key;

/** Nothing for a language of the service that the app does not speak. */
export const localeOfKey = (key: string | undefined) => supportedLanguages.find(entry => entry.key === key)?.locale;
