export const getDeviceLanguages = () => navigator.languages.map(tag => tag.replace(/-.*/, '').toLowerCase());

export const getDeviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

/** A screen reader takes its pronunciation from it, and the browser decides by it whether to offer a translation. */
export function declareLanguage(code: string) {
  document.documentElement.lang = code;
}
