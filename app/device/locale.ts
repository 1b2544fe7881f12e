import { getCalendars, getLocales } from 'expo-localization';

/** Codes such as "de", the user's first choice first. */
export const getDeviceLanguages = () => getLocales().flatMap(locale => locale.languageCode ?? []);

/** A name such as "Europe/Rome". */
export const getDeviceTimeZone = () => getCalendars()[0].timeZone ?? 'UTC';

/** Only a browser's page has a language to declare. */
export function declareLanguage(_code: string) {}
